import type { Account } from '../account/Accounts.ts';
import type { Expert } from '../experts/Expert.ts';
import { expertsOf } from '../experts/Experts.ts';
import { expertFields } from '../experts/expertFields.ts';
import { streaks } from '../experts/streaks.ts';
import { soccer } from '../match/bySport.ts';
import { ordersOf } from '../payments/Orders.ts';
import { orderList } from '../payments/orderRows.ts';
import { type Seller, scenes, shopOf } from '../payments/Shop.ts';
import { type Answers, type Call, refuse, refuseMissing } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { isFamous } from '../world/isFamous.ts';
import { type Issue, type Stage, states } from './Issue.ts';
import { briefOf } from './matches.ts';
import { planFormsOf } from './PlanForms.ts';
import { orderedPick } from './planAnswers.ts';
import { playRecord } from './planInfo.ts';

const nameOf = (issue: Issue) => `issue ${issue.id}`;
const readersOf = ({ id }: Issue, { world }: Call) => (100 + (id % 907)) * (isFamous(world.seed, id) ? 4001 : 1);
const hasBought = (issue: Issue, user: Account | undefined) => Boolean(user && ordersOf(user).has(nameOf(issue), 0));

export const sellPlanForm: Seller = (id, { world, now }) => {
  const issue = planFormsOf(world).find(Number(id));
  if (!issue?.stages(now).length) refuse('计划单不存在');
  if (!issue.isOnSale(now)) refuse('本期计划单已截止购买');
  return { name: nameOf(issue), price: issue.price, memo: '购买计划单', title: issue.expert.name };
};

/** A stage shows its picks to those who have bought the issue, and to everybody once it is over. */
function stageRow(stage: Stage, issue: Issue, { user, now }: Call) {
  const state = stage.state(now);
  const canRead = hasBought(issue, user) || state !== states.running;
  return {
    issueId: issue.id,
    itemShow: stage.forecasts.map(forecast => playRecord(forecast, canRead, now)),
    matchBries: stage.forecasts.map(({ match }) => briefOf(match, now)),
    matchTime: writeTime(stage.begin),
    playType: stage.forecasts[0]!.play.code,
    profit: state === states.hit ? stage.back('real') : 0,
    profitMin: stage.back('least'),
    stage: stage.number,
    // Its picks look lost unless it has no result yet.
    state: state === states.running ? states.waiting : state,
  };
}

function issueRow(issue: Issue, call: Call) {
  const { user, now } = call;
  const stages = issue.stages(now);
  const last = stages.at(-1)!;
  const state = issue.state(now);
  return {
    buy: issue.id % 97,
    canBuy: issue.isOnSale(now),
    canRead: hasBought(issue, user) || issue.isOver(now),
    purchased: hasBought(issue, user),
    issue: issue.number,
    issueId: issue.id,
    issueProfit: state === states.hit ? last.back('real') : 0,
    issueStage: last.number,
    issueState: issue.isOver(now) ? state : states.running,
    state,
    list: stages.map(stage => stageRow(stage, issue, call)),
    matchTime: writeTime(last.begin).replace('T', ' '),
    price: issue.price,
    pv: readersOf(issue, call),
    sportsId: soccer,
  };
}

/** What the finished issues of an expert say. */
function recordOf(expert: Expert, { world, now }: Call) {
  const over = planFormsOf(world)
    .of(expert, now)
    .filter(issue => issue.isOver(now));
  const hits = over.map(issue => issue.state(now) === states.hit);
  const { first, longest } = streaks(hits);
  const back = over.reduce((sum, issue, i) => sum + (hits[i] ? issue.stages(now).at(-1)!.back('real') : 0), 0);
  return { over, longest, streak: hits[0] ? first : 0, profit: over.length ? back / over.length : 0 };
}

const percent = (share: number) => `${Math.floor(share * 100 + 1e-9)}%`;

function formRow(expert: Expert, call: Call) {
  const { world, now, user } = call;
  const issue = planFormsOf(world).of(expert, now)[0]!;
  const { longest, profit, streak } = recordOf(expert, call);
  const { expertId, expertLogo, expertName, firstTag, secondTag, isFocus } = expertFields(expert, soccer, call);
  return {
    expertId,
    expertLogo,
    expertName,
    expertFocus: isFocus === 1,
    expertProfit: percent(profit),
    maxRed: `${longest}连红`,
    tag: [firstTag, secondTag].flatMap(tag => tag ?? []).join() || null,
    buy: issue.id % 97,
    canBuy: issue.isOnSale(now),
    purchased: hasBought(issue, user),
    issue: issue.number,
    issueId: issue.id,
    stage: issue.stages(now).at(-1)!.number,
    state: issue.state(now),
    pv: readersOf(issue, call),
    streak,
    profit,
  };
}

type FormRow = ReturnType<typeof formRow>;

/** The tabs, by the number that the app sends: which rows, and in which order. */
const tabs: Readonly<Record<number, (rows: FormRow[]) => FormRow[]>> = {
  1: rows => rows.filter(({ purchased }) => purchased),
  2: rows => rows.filter(({ expertFocus }) => expertFocus),
  3: rows => rows.sort((a, b) => Number.parseInt(b.maxRed, 10) - Number.parseInt(a.maxRed, 10) || b.streak - a.streak),
  4: rows => rows.sort((a, b) => b.profit - a.profit),
};

export const planForms: Answers = {
  '/plan/app-plan-list/index'(params, call) {
    const stage = params.integerOrNull('stage');
    const planForms = planFormsOf(call.world);
    const rows = planForms.experts
      .filter(expert => planForms.of(expert, call.now).length)
      .map(expert => formRow(expert, call))
      .filter(row => !stage || row.stage === stage);
    return (tabs[params.integer('type')]?.(rows) ?? []).map(({ streak, profit, ...row }) => row);
  },

  '/plan/app-plan-list/detail'(params, call) {
    const issue = planFormsOf(call.world).find(params.integer('issueId'));
    if (!issue?.stages(call.now).length) refuseMissing('计划单不存在');
    const { expertId, expertLogo, expertName, isFocus } = expertFields(issue.expert, soccer, call);
    return { expertId, expertLogo, expertName, expertFocus: isFocus === 1, planListIssue: issueRow(issue, call) };
  },

  '/plan/app-plan-list/listByExpert'(params, call) {
    const { world, now } = call;
    const expert = expertsOf(world).find(params.textOrNull('expertId')) ?? refuse('专家不存在');
    const issues = planFormsOf(world).experts.includes(expert) ? planFormsOf(world).of(expert, now) : [];
    const current = issues.find(issue => !issue.isOver(now));
    const { over, streak, longest, profit } = recordOf(expert, call);
    return {
      current: current ? issueRow(current, call) : null,
      history: over.map(issue => issueRow(issue, call)),
      mark: over.map(issue => ({
        state: issue.state(now),
        issue: issue.number,
        issueId: issue.id,
        title: `${issue.number}期`,
      })),
      maxRed: `${longest}连红`,
      profit: percent(profit),
      profitTitle: `近${over.length}期回报`,
      tag: streak ? `${streak}连红` : '蓄力中',
    };
  },

  '/plan/app-plan-list/order'(params, call) {
    const terms = { couponId: params.digitsOrNull('couponId'), seen: params.real('pay') };
    shopOf(call.world).buy(call, scenes.planForm, String(params.integer('issueId')), terms);
    return true;
  },

  '/plan/app-plan-list/orderList': orderList(scenes.planForm, ({ goods, refunded }, _, { world, now }) => {
    const issue = planFormsOf(world).find(Number(goods))!;
    const { expert } = issue;
    return {
      expertId: expert.expertId,
      expertLogo: expert.logo,
      expertName: expert.name,
      issue: issue.number,
      issueId: issue.id,
      issueState: issue.state(now),
      state: refunded ? 2 : 1,
      stageList: issue.stages(now).map(({ number, forecasts }) => ({
        stage: number,
        matchList: forecasts.map(forecast => orderedPick(forecast, now)),
      })),
    };
  }),
};
