import { hasLeague, type Plan } from '../plans/Plan.ts';
import { plansOf } from '../plans/Plans.ts';
import { planRow } from '../plans/planRow.ts';
import { type Answers, type Call, type Params, refuse } from '../world/Call.ts';
import { paged } from '../world/paging.ts';
import { recordOf } from './ExpertRecord.ts';
import { expertsOf } from './Experts.ts';
import { expertFields } from './expertFields.ts';

const expertOf = (params: Params, { world }: Call) =>
  expertsOf(world).find(params.textOrNull('expertId')) ?? refuse('专家不存在');

const plansBy = (params: Params, call: Call) =>
  plansOf(call.world).ofExpert(expertOf(params, call), params.integer('sportsId'), call.now);

const recordBy = (params: Params, call: Call) => recordOf(expertOf(params, call), params.integer('sportsId'), call);

const isSettled = (plan: Plan, { now }: Call) => now >= plan.end;

/** The windows of the chart: so many plans back. */
const windows = [5, 10, 15, 20, 30];

export const expertAnswers: Answers = {
  '/plan/app-plan-do/expertLastPlan': (params, call) =>
    plansBy(params, call)
      .filter(plan => !isSettled(plan, call))
      .map(plan => planRow(plan, call)),

  '/plan/app-plan-do/planHistory'(params, call) {
    const plans = plansBy(params.object('data'), call).filter(plan => isSettled(plan, call));
    return paged(params, plans, plan => planRow(plan, call));
  },

  '/plan/app-plan-do/planRecent'(params, call) {
    const data = params.object('data');
    const league = data.integer('leagueId');
    const plans = plansBy(data, call).filter(plan => hasLeague(plan, league));
    return paged(params, plans, plan => planRow(plan, call));
  },

  '/plan/app-expert-do/expertRecord'(params, call) {
    const record = recordBy(params, call);
    const [hits, back] = [record.hits(10), record.back(10)];
    return {
      achievement: plansBy(params, call)
        .filter(plan => isSettled(plan, call))
        .slice(0, 20)
        .map(plan => ({ planId: plan.id, status: plan.result(call.now) })),
      backRatio: back.total ? back.percent.toFixed(2) : null,
      backRatioM: String(back.total),
      redKeep: record.run ? `${Math.abs(record.run)}连${record.run > 0 ? '红' : '黑'}` : null,
      redKeepHigh: record.longestStreak ? `${record.longestStreak}连红` : null,
      winRatio: hits.total ? hits.percent.toFixed(2) : null,
      winRatioM: String(hits.total),
    };
  },

  '/plan/app-expert-do/matchChart'(params, call) {
    const record = recordBy(params, call);
    return windows
      .filter(count => record.plans.length >= count)
      .map(count => {
        const { total, count: win, percent: hit } = record.hits(count);
        return { hit, total, win, tag: `近${total}中${win}` };
      });
  },

  '/plan/app-expert-do/zmvExpertList'(params, call) {
    const data = params.object('data');
    const sportsId = data.integer('type');
    const name = data.textOrNull('expertName') ?? '';
    const experts = expertsOf(call.world)
      .of(sportsId)
      .filter(expert => expert.name.includes(name));
    return paged(params, experts, expert => expertFields(expert, sportsId, call));
  },
};
