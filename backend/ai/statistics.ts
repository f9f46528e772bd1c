import type { League } from '../match/leagues.ts';
import { type Answers, type Call, refuse } from '../world/Call.ts';
import { dayOf } from '../world/calendar.ts';
import { Combo } from './Combo.ts';
import { piecesOf } from './days.ts';
import { findModel, type Model, planCounts } from './models.ts';
import type { Pick } from './picks.ts';

const month = 30;

/** What a model has said in the last days about matches that are over by now. */
function pastPicks(model: Model, days: number, { world, now }: Call) {
  const today = dayOf(now);
  return Array.from({ length: days }, (_, i) => piecesOf(world, model, today - i))
    .flat()
    .flatMap(piece => (piece instanceof Combo ? piece.picks : piece))
    .filter(pick => now >= pick.end && !pick.match.isVoid);
}

const countHits = (picks: readonly Pick[]) => picks.filter(({ isHit }) => isHit).length;
const writeRate = (picks: readonly Pick[]) => `${Math.round((countHits(picks) / picks.length) * 100)}%`;
const writeRecord = (picks: readonly Pick[]) => `${picks.length}中${countHits(picks)}`;

/** The picks by league, the best first. One or two say nothing. */
function byLeague(picks: readonly Pick[]) {
  const leagues = new Map<League, Pick[]>();
  for (const pick of picks) {
    const { league } = pick.match.fixture;
    leagues.set(league, [...(leagues.get(league) ?? []), pick]);
  }
  const rate = (picks: readonly Pick[]) => countHits(picks) / picks.length;
  return [...leagues]
    .filter(([, picks]) => picks.length > 2)
    .sort(([, a], [, b]) => rate(b) - rate(a) || b.length - a.length)
    .slice(0, 12);
}

function statistics(model: Model, call: Call) {
  const week = pastPicks(model, 7, call);
  if (!week.length) return [];
  if (model.type === planCounts) return [{ name: '近7日', list: [`已统计${week.length}场比赛`], path: null }];
  const leagues = byLeague(pastPicks(model, month, call)).slice(0, 3);
  return [
    { name: '近7日', list: [writeRecord(week), `命中率${writeRate(week)}`], path: null },
    ...(leagues.length ? [{ name: '擅长联赛', list: leagues.map(([{ name }]) => name), path: '/ai/league' }] : []),
    ...(model.pick
      ? [{ name: '会员', list: ['每日可免费解锁部分选项'], path: JSON.stringify({ path: '/home/vip' }) }]
      : []),
  ];
}

const modelOf = (type: number) => findModel(type) ?? refuse('模型不存在');

export const aiStatistics: Answers = {
  '/ai/app-stat/aiStat': (params, call) => statistics(modelOf(params.integer('type')), call),

  '/ai/app-stat/league'(params, call) {
    const model = modelOf(params.integer('type'));
    if (model.type === planCounts) return [];
    return byLeague(pastPicks(model, month, call)).map(([{ id, name }, picks]) => ({
      id,
      name,
      mn: writeRecord(picks),
      hit: writeRate(picks),
    }));
  },
};
