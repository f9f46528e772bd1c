import { expect, test } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';
import { hasArticles } from '../experts/articles.ts';
import { expertsOf } from '../experts/Experts.ts';
import { coinsOf } from '../payments/Ledger.ts';
import { shopOf } from '../payments/Shop.ts';
import { planFormsOf } from './PlanForms.ts';
import { plansOf } from './Plans.ts';
import { termsOf } from './terms.ts';

const evening = new Date(2026, 2, 5, 14).getTime();
const day = 24 * 3_600_000;

// biome-ignore lint/suspicious/noExplicitAny: the rows of the server
type Row = Record<string, any>;

function start(phone = '13800000001') {
  let now = evening;
  const backend = new Backend({ now: () => now });
  const { token } = backend.world.accounts.logIn(phone);
  const me = backend.world.accounts.find(token)!;
  coinsOf(me).book({ id: 'gift', time: now, coins: 900, memo: '', way: '' });
  const send = async (path: string, params?: unknown, as: string | undefined = token) =>
    call(backend, `/plan/${path}`, params, as);
  const list = async (searchType: number, pageSize = 500, page = 1): Promise<Row[]> =>
    (await send('app-plan-do/lastPlanHotAll', { data: { searchType, sportsId: 0 }, page, pageSize })).d;
  return {
    backend,
    world: backend.world,
    me,
    send,
    list,
    set: (time: number) => (now = time),
    info: async (planId: number) =>
      (await send('app-plan-do/planInfo', { expertId: '', expertType: '1', planId: String(planId), userId: 'null' })).d,
    order: (plan: Row) =>
      send('app-plan-do/order', {
        gold: Number(plan.priceReal),
        planId: String(plan.planId),
        userId: me.id,
        couponGold: null,
        couponId: null,
      }),
  };
}

const picked = (info: Row) => JSON.stringify(info.itemShow).match(/"s":[12]/g) ?? [];

test('a match has as many plans as its row says', async () => {
  const { backend, send } = start();
  for (const [path, sportsId] of [
    ['/match/app-fb-do/matchAll', '1'],
    ['/basketball/app-bb-do/matchAll', '2'],
  ]) {
    const rows: Row[] = (await call(backend, path!)).d.filter((row: Row) => row.planCnt !== null);
    expect(rows.some(({ planCnt }) => planCnt > 30)).toBe(true);
    for (const row of rows) {
      const data = { matchId: String(row.id), userId: '', sportsId };
      const { d } = await send('app-plan-match-do/matchPlan', { page: 1, pageSize: 15, data });
      expect([d.total, d.rows.length]).toEqual([row.planCnt, Math.min(15, row.planCnt)]);
    }
  }
});

test('a plan shows its picks to those who have paid, and to everybody in the end', async () => {
  const { me, info, order, list, set, world } = start();
  const plans = await list(1);
  const plan = plans.find(({ priceReal, activityId }) => Number(priceReal) > 0 && !activityId)!;
  const locked = await info(plan.planId);
  expect(locked).toMatchObject({ isCanRead: 0, isCanPay: 1, isShowFooter: 1, feeContent: null });
  expect(picked(locked)).toEqual([]);

  expect(await order({ ...plan, priceReal: '0.01' })).toMatchObject({ c: 500, m: expect.stringContaining('价格') });
  expect(await order(plan)).toMatchObject({ c: 200 });
  expect(coinsOf(me).balance).toBe(1000 - Number(plan.priceReal));
  const open = await info(plan.planId);
  expect(open).toMatchObject({ isCanRead: 1, isCanPay: 0, isShowFooter: 0 });
  expect(picked(open).length).toBeGreaterThan(0);
  expect(await order(plan)).toMatchObject({ c: 500 });

  const other = plans.find(({ planId, priceReal }) => planId !== plan.planId && Number(priceReal) > 0)!;
  const { begin, end } = plansOf(world).find(other.planId)!;
  set(begin);
  expect(await info(other.planId)).toMatchObject({ isCanRead: 0, isCanPay: 0, planStatus: 0 });
  expect(await order(other)).toMatchObject({ c: 500, m: expect.stringContaining('已开始') });
  set(end);
  const settled = await info(other.planId);
  expect(settled).toMatchObject({ isCanRead: 1, planStatus: expect.any(Number) });
  expect(settled.planStatus).toBeGreaterThan(0);
  expect(coinsOf(me).balance).toBe(1000 - Number(plan.priceReal));
});

test('gives the coins back when a plan misses that was sold with this promise', async () => {
  const { me, world, order, set, send } = start();
  const missed = (['firstPurchase', 'followers'] as const).map(
    (_, i) =>
      plansOf(world)
        .current(1, evening)
        .find(plan => plan.begin > evening && plan.ending.result === 2 && termsOf(plan).activityId === i + 1)!,
  );
  me.people.add(missed[1]!.expert.expertId);
  for (const plan of missed)
    expect(await order({ planId: plan.id, priceReal: termsOf(plan).real })).toMatchObject({ c: 200 });
  expect(coinsOf(me).balance).toBeLessThan(1000);
  set(evening + 2 * day);
  const orders = (await send('app-plan-do/orderList', { data: {}, page: 1, pageSize: 15 })).d;
  expect(orders.map(({ status, planStatus }: Row) => [status, planStatus])).toEqual([
    [2, '2'],
    [2, '2'],
  ]);
  expect(coinsOf(me).balance).toBe(1000);
});

test('opens one plan a day to a member', async () => {
  const { backend, me, list, info, send, set } = start();
  const [one, other] = (await list(7)).filter(({ priceReal }) => Number(priceReal) > 0);
  const unlock = (plan: Row) => send('app-plan-do/vipPlanOrder', { planId: String(plan.planId) });
  expect((await unlock(one!)).c).toBe(500);
  shopOf(backend.world).buy({ world: backend.world, me, now: evening }, 4, '401', {});
  const { balance } = coinsOf(me);
  expect((await unlock(one!)).c).toBe(200);
  expect(await info(one!.planId)).toMatchObject({ isCanRead: 1 });
  expect((await unlock(other!)).c).toBe(500);
  expect(coinsOf(me).balance).toBe(balance);
  set(evening + day);
  const [next] = (await list(7)).filter(({ priceReal }) => Number(priceReal) > 0);
  expect((await unlock(next!)).c).toBe(200);
});

test('the figures of experts are those that a reader counts', async () => {
  const { world, send } = start();
  const reds = [1, 5, 6, 7];
  let rows = 0;
  for (const expert of expertsOf(world).of(1).slice(0, 20)) {
    const query = { expertId: expert.expertId, sportsId: 1 };
    const history: Row[] = (
      await send('app-plan-do/planHistory', { data: { ...query, isFree: 1 }, page: 1, pageSize: 500 })
    ).d.rows;
    const results = history.map(({ planStatus }) => planStatus).filter(status => [...reds, 2].includes(status));
    const tail = results.findIndex(status => reds.includes(status) !== reds.includes(results[0]));
    const lastTen = results.slice(0, 10).filter(status => reds.includes(status)).length;

    const { d: record } = await send('app-expert-do/expertRecord', query);
    expect(record.redKeep).toBe(`${tail}连${reds.includes(results[0]) ? '红' : '黑'}`);
    expect(Number(record.winRatio)).toBe(lastTen * 10);
    const { d: chart } = await send('app-expert-do/matchChart', query);
    expect(chart[1]).toMatchObject({ total: 10, win: lastTen, hit: lastTen * 10 });
    rows += results.length;
  }
  expect(rows).toBeGreaterThan(500);
});

test('the best experts of the lobby lead the rankings, too', async () => {
  const { send } = start();
  for (const [searchType, ranking] of [
    [2, ['hitRank', { day: 7 }]],
    [3, ['profitRank', { planCnt: 10 }]],
    [4, ['redRank', { red: 1 }]],
  ] as const) {
    const { d: best } = await send('app-rank-do/expertHot', { searchType });
    const { d: ranked } = await send(`app-rank-do/${ranking[0]}`, { ...ranking[1], sportsId: 1 });
    const figures = (rows: Row[]) => rows.slice(0, 10).map(({ userId, value }) => [userId, value]);
    expect(figures(best)).toHaveLength(10);
    expect(figures(best)).toEqual(figures(ranked));
  }
});

test('a result agrees with the score that the match shows', async () => {
  const { world } = start();
  const expert = expertsOf(world).of(1)[0]!;
  const wins = plansOf(world)
    .ofExpert(expert, 1, evening)
    .filter(plan => plan.play.code === 1001 && plan.matches.length === 1 && plan.end <= evening);
  expect(wins.length).toBeGreaterThan(3);
  for (const plan of wins) {
    const [match] = plan.matches;
    const { homeScore90, guestScore90, status } = match!.row(evening);
    const outcome = Number(homeScore90) > Number(guestScore90) ? 's' : homeScore90 === guestScore90 ? 'p' : 'f';
    const isHit = plan.forecasts[0]!.choices.some(({ key }) => key === outcome);
    expect(plan.result(evening)).toBe(status === '7' ? (isHit ? 1 : 2) : 3);
  }
});

test('a subscription opens all plans and articles of its expert, and is ordered once', async () => {
  const { me, world, info, send } = start();
  const plan = plansOf(world)
    .current(1, evening)
    .find(
      plan => hasArticles(plan.expert) && plan.begin > evening && termsOf(plan).real > 0 && plan.expert.price < 50,
    )!;
  const { expertId } = plan.expert;
  const { d: offer } = await send('app-idea/ideaInfo', { id: expertId });
  const { type, needPrices } = offer.ideaExpertSubs[0];
  const order = {
    gold: Number.parseFloat(needPrices),
    expertId,
    couponGold: null,
    couponId: null,
    seq: '17',
    subsType: type,
  };
  expect(await info(plan.id)).toMatchObject({ isCanRead: 0 });
  // A lost reply: the same order comes again.
  expect([await send('app-idea/expertSubs', order), await send('app-idea/expertSubs', order)]).toMatchObject([
    { c: 200 },
    { c: 200 },
  ]);
  expect(coinsOf(me).balance).toBe(1000 - order.gold);
  expect(await info(plan.id)).toMatchObject({ isCanRead: 1 });
  const { d: articles } = await send('app-idea/expertIdeaList', { data: { expertId }, page: 1, pageSize: 30 });
  expect((await send('app-idea/ideaDetail', { ideaId: articles.rows[0].id })).d).toMatchObject({ read: true });
  expect((await send('app-idea/ideaDetail', { ideaId: articles.rows[0].id }, '')).d).toMatchObject({ content: null });
});

test('a plan form is sold until its stage begins, and ends with the first hit', async () => {
  const { me, world, send, set } = start();
  const rows: Row[] = (await send('app-plan-list/index', { stage: null, type: 3 })).d;
  const { issueId, expertId, stage } = rows.find(({ canBuy }) => canBuy)!;
  const detail = async () => (await send('app-plan-list/detail', { issueId })).d.planListIssue;
  const locked = await detail();
  expect(locked).toMatchObject({ purchased: false, issueStage: stage });
  expect(picked(locked.list.at(-1))).toEqual([]);

  const order = { pay: locked.price, issueId, couponGold: null, couponId: null };
  expect(await send('app-plan-list/order', order)).toMatchObject({ c: 200 });
  expect(coinsOf(me).balance).toBe(1000 - locked.price);
  expect(picked((await detail()).list.at(-1)).length).toBeGreaterThan(0);
  expect((await send('app-plan-list/index', { stage: null, type: 1 })).d).toMatchObject([{ issueId }]);

  const issue = planFormsOf(world).find(issueId)!;
  set(issue.stages(evening).at(-1)!.begin);
  expect(await detail()).toMatchObject({ canBuy: false });
  set(evening + 10 * day);
  const { history, mark } = (await send('app-plan-list/listByExpert', { expertId })).d;
  expect(mark).toHaveLength(history.length);
  for (const { state, list } of history) {
    const stages = list.map((item: Row) => item.state);
    expect(stages.slice(0, -1).includes(2)).toBe(false);
    expect(stages.at(-1) === 2).toBe(state === 2);
  }
});
