import { expect, test } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';
import { models } from './models.ts';

const evening = new Date(2026, 2, 5, 20, 30).getTime();

// biome-ignore lint/suspicious/noExplicitAny: the rows of the server
type Row = Record<string, any>;

function start(phone = '13800000001') {
  const backend = new Backend({ now: () => evening });
  const { token } = backend.world.accounts.logIn(phone);
  const ask = (path: string, params?: unknown) => call(backend, `/ai/${path}`, params, token);
  const day = async (code: string, date = ''): Promise<Row> =>
    (await ask(`app/${code}List${code === 'bl' ? 'WithDay' : ''}`, { date })).d;
  return {
    ask,
    day,
    /** All days of a model's page. */
    async days(code: string) {
      const { dayList } = await day(code);
      return Promise.all(dayList.map(async (tab: Row) => ({ tab, pieces: piecesIn(await day(code, tab.day)) })));
    },
    pay: (priceId: number, aiId: number | null = null) =>
      ask('app-ai-order/pay', { priceId, aiId, couponGold: null, couponId: null }),
  };
}

const piecesIn = (day: Row): Row[] => day.matchList ?? day.detailItems;

const outcome = ({ homeScore90, guestScore90 }: Row) =>
  homeScore90 > guestScore90 ? '主胜' : homeScore90 < guestScore90 ? '客胜' : '平局';

test('what a model has said can be checked against the scores', async () => {
  const { days } = start();
  let badges = 0;
  for (const code of ['bl', 'ld', 'qs', 'xx', 'yj', 'jx']) {
    for (const { tab, pieces } of await days(code)) {
      const over = pieces.filter(({ status }: Row) => status === 7);
      for (const pick of over) {
        for (const { option, hit } of pick.aiOption) expect(hit).toBe(option === outcome(pick));
        expect(pick.aiResult).toBe(pick.aiOption.some(({ hit }: Row) => hit) ? '中' : null);
      }
      if (tab.allHit) badges++;
      if (tab.allHit) expect(over.every(({ aiResult }: Row) => aiResult)).toBe(true);
    }
  }
  expect(badges).toBeGreaterThan(0);
});

test('the model for upsets lists those of past days that it has caught', async () => {
  const { day } = start();
  const yesterday = piecesIn(await day('bl', '2026-03-04'));
  expect(yesterday.length).toBeGreaterThan(0);
  expect(yesterday.every(({ aiResult }) => aiResult === '中')).toBe(true);
});

test('combos are settled by the hits of their matches', async () => {
  const { days } = start();
  const results = new Set<number>();
  for (const { pieces } of await days('combo')) {
    for (const { hit, matchList } of pieces) {
      results.add(hit);
      if (hit) expect(hit - 1).toBe(matchList.filter(({ aiOption }: Row) => aiOption[0].hit).length);
    }
  }
  expect([...results].sort()).toEqual([0, 1, 2, 3]);
});

test('a piece is sold once and opens itself, and a model opens all its pieces', async () => {
  const { ask, day, pay } = start();
  const locked = async () => piecesIn(await day('bl')).filter(({ isOpen }) => !isOpen);
  const [first, ...others] = (await locked()).filter(({ priceId }) => priceId);
  expect(first).toMatchObject({ price: '8球币', aiOption: null });
  const detail = () => ask('app/blDetail', String(first!.matchId));
  expect(await detail()).toMatchObject({ c: 500, m: '请先解锁该选项' });

  expect(await pay(first!.priceId, first!.aiMatchId)).toMatchObject({ c: 200 });
  expect(await pay(first!.priceId, first!.aiMatchId)).toMatchObject({ c: 500, m: '您已购买过，无需重复支付' });
  expect((await locked()).filter(({ priceId }) => priceId)).toHaveLength(others.length);
  expect(await detail()).toMatchObject({ c: 200 });

  expect(await pay(101)).toMatchObject({ c: 200 });
  expect(await locked()).toEqual([]);
  expect((await ask('app-ai-order/open', { aiType: 1 })).d).toEqual({ isOpen: 1, endTime: '2026-03-12T20:30:00' });
});

test('members get some pieces for nothing', async () => {
  const { day, pay } = start('13800000088');
  const free = (await Promise.all(models.map(({ code }) => day(code))))
    .flatMap(piecesIn)
    .find(({ price, isOpen }) => price === '会员免费' && !isOpen)!;
  expect(await pay(free.priceId, free.aiMatchId ?? free.aiId)).toMatchObject({ c: 200 });
});
