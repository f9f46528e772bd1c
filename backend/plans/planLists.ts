import { recordOf } from '../experts/ExpertRecord.ts';
import { expertsOf } from '../experts/Experts.ts';
import { plansOnSale } from '../experts/expertFields.ts';
import { findMatch } from '../match/bySport.ts';
import type { Answers, Call, Params } from '../world/Call.ts';
import { paged, pageOf } from '../world/paging.ts';
import { hasLeague, type Plan } from './Plan.ts';
import { plansOf } from './Plans.ts';
import { planRow } from './planRow.ts';
import { offers, termsOf } from './terms.ts';

type Order = (plan: Plan, call: Call) => number;

const recordBehind = ({ expert, sportsId }: Plan, call: Call) => recordOf(expert, sportsId, call);

/** By what lists put the best first; plans that are equal keep their order, the newest first. */
const byHits: Order = (plan, call) => recordBehind(plan, call).hits(10).percent;
const byReturn: Order = (plan, call) => recordBehind(plan, call).back(10).percent;
const byStreak: Order = (plan, call) => recordBehind(plan, call).streak;

function sortBy(plans: readonly Plan[], order: Order, call: Call) {
  const figures = new Map(plans.map(plan => [plan, order(plan, call)]));
  // Plans of one expert stay together.
  return [...plans].sort((a, b) => figures.get(b)! - figures.get(a)! || b.expert.number - a.expert.number);
}

const isFree = (plan: Plan) => termsOf(plan).real === 0;
const isOfFollowed = (plan: Plan, { user }: Call) => Boolean(user?.people.has(plan.expert.expertId));
const onStreak = (plan: Plan, call: Call) => byStreak(plan, call) >= 2;

/** The tabs of the expert lobby, by the number that the app sends. */
const tabs: Readonly<Record<number, (call: Call) => readonly Plan[]>> = {
  1: call => open(call, [1]),
  6: call => open(call, [2]),
  5: call => open(call).filter(isFree),
  7: call => open(call).filter(plan => termsOf(plan).activityId === offers.members),
  4: call =>
    sortBy(
      open(call).filter(plan => onStreak(plan, call)),
      byStreak,
      call,
    ),
  2: call => sortBy(open(call), byHits, call),
  3: call => sortBy(open(call), byReturn, call),
};

/** What can still be bought or read before its match. */
const open = ({ world, now }: Call, sports = [1, 2]) =>
  sports.flatMap(sportsId => plansOf(world).current(sportsId, now)).filter(plan => now < plan.begin);

/** The tickets that a match is on, by their key in the menu of kinds. */
const kinds = new Map([
  ['jc', '竞足'],
  ['dc', '单场'],
  ['sfc', '十四场'],
]);

const isKind = (plan: Plan, kind: string, { now }: Call) =>
  plan.matches.some(match => match.row(now)[`${kind}MatchNo`] != null);

/** The menu of the football tab: how many plans each choice leaves. */
function menu(call: Call) {
  const plans = open(call, [1]);
  const count = (name: string, type: string, fits: (plan: Plan) => boolean) => ({
    name,
    type,
    cnt: plans.filter(fits).length,
  });
  const plays = new Map(plans.map(({ play }) => [play.code, play]));
  const leagues = new Map(
    plans.flatMap(({ matches }) => matches.map(({ fixture: { league } }) => [league.id, league])),
  );
  const filled = (filters: ReturnType<typeof count>[]) =>
    filters.filter(({ cnt }) => cnt).sort((a, b) => b.cnt - a.cnt);
  return {
    kind: filled([...kinds].map(([type, name]) => count(name, type, plan => isKind(plan, type, call)))),
    playType: filled([...plays.values()].map(play => count(play.name, String(play.code), plan => plan.play === play))),
    league: filled([...leagues.values()].map(({ id, name }) => count(name, String(id), plan => hasLeague(plan, id)))),
    total: plans.length,
  };
}

function filter(plans: readonly Plan[], data: Params, call: Call) {
  const [kind, playType, leagueId] = ['kind', 'playType', 'leagueId'].map(data.textOrNull);
  return plans.filter(
    plan =>
      (!kind || isKind(plan, kind, call)) &&
      (!playType || String(plan.play.code) === playType) &&
      (!leagueId || hasLeague(plan, Number(leagueId))),
  );
}

/** The lists of a match's page: which of its plans, and in which order. */
const matchTabs: Readonly<Record<string, (plans: readonly Plan[], call: Call) => readonly Plan[]>> = {
  matchPlan: plans => plans,
  matchPlanFocus: (plans, call) => plans.filter(plan => isOfFollowed(plan, call)),
  matchPlanFree: plans => plans.filter(isFree),
  matchPlanBack: (plans, call) => sortBy(plans, byReturn, call),
  matchPlanRed: (plans, call) =>
    sortBy(
      plans.filter(plan => onStreak(plan, call)),
      byStreak,
      call,
    ),
};

function plansOfMatch(params: Params, { world, now }: Call) {
  const match = findMatch(world, params.digits('matchId'));
  return match ? plansOf(world).ofMatch(match, now) : [];
}

export const planLists: Answers = {
  '/plan/app-plan-do/lastPlanHotAll'(params, call) {
    const data = params.object('data');
    const plans = tabs[data.integer('searchType')]?.(call) ?? [];
    return pageOf(params, filter(plans, data, call)).map(plan => planRow(plan, call));
  },

  '/plan/app-plan-do/lastPlanFocus'(_, call) {
    const plans = open(call).filter(plan => isOfFollowed(plan, call));
    return { rows: plans.map(plan => planRow(plan, call)), total: plans.length };
  },

  '/plan/app-plan-do/planSearchParams': (_, call) => menu(call),

  /** What whoever is live on a match has on sale, and what others have written on it. */
  '/plan/app-plan-do/lastPlanHotWithLive'(params, call) {
    const data = params.object('data');
    const host = expertsOf(call.world).find(data.textOrNull('expertId'));
    const plans = plansOfMatch(data, call);
    const write = (plan: Plan) => planRow(plan, call);
    return {
      recommend: host ? plansOnSale(host, data.digits('sportsId'), call).map(write) : [],
      other: pageOf(
        params,
        plans.filter(({ expert }) => expert !== host),
      ).map(write),
    };
  },

  /** The plans for the match of a news article. */
  '/plan/app-plan-match-do/expertTopWithNews': (params, call) =>
    (params.digitsOrNull('matchId') === null ? [] : plansOfMatch(params, call))
      .slice(0, 10)
      .map(plan => planRow(plan, call)),

  ...Object.fromEntries(
    Object.entries(matchTabs).map(([name, select]) => [
      `/plan/app-plan-match-do/${name}`,
      (params: Params, call: Call) =>
        paged(params, select(plansOfMatch(params.object('data'), call), call), plan => planRow(plan, call)),
    ]),
  ),
};
