import { findMatch } from '../match/bySport.ts';
import { pastMatches, pastMeetings } from '../match/histories.ts';
import type { Match } from '../match/Match.ts';
import { type Answer, type Answers, type Call, refuse, refuseMissing } from '../world/Call.ts';
import { lockOf } from './access.ts';
import { type Model, models } from './models.ts';
import { type Pick, pickOn } from './picks.ts';
import { teamsOf } from './teamsOf.ts';
import { trend } from './trend.ts';
import { chancesOf, pricesOf } from './verdicts.ts';

const outcomes = { s: '主胜', p: '平局', f: '主负' } as const;
type Outcome = keyof typeof outcomes;
const keys = Object.keys(outcomes) as Outcome[];

const share = (part: number, all: number) => Math.min(0.98, Math.max(0.05, all ? part / all : 0.5));
const sum = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0);

/** What speaks for the side that the model suggests. */
function radar({ match, verdict, options }: Pick, { world, now }: Call) {
  const { home, away, kickOff, season } = match.fixture;
  const key = verdict.options[0]!;
  const [team, other] = key === 'f' ? [away, home] : [home, away];
  const goals = (past: Match) => {
    const score = past.score(past.end);
    return past.fixture.home === team ? score : ([score[1], score[0]] as const);
  };
  const past = pastMatches(world.football, team, kickOff, 8).map(goals);
  const meetings = pastMeetings(world.football, team, other, kickOff, 8).map(goals);
  const rank = match.standingOf(team, now)?.rank;
  const wins = (scores: readonly (readonly [number, number])[]) =>
    scores.filter(([own, others]) => own > others).length;
  const axes = {
    近期胜率: share(wins(past), past.length),
    进攻: share(sum(past.map(([own]) => own)), past.length * 3),
    防守: 1 - share(sum(past.map(([, others]) => others)), past.length * 3),
    联赛排名: rank ? share(season.teams.length + 1 - rank, season.teams.length) : 0.5,
    历史交锋: share(wins(meetings), meetings.length),
  };
  return {
    ...teamsOf(match, now),
    aiIndex: verdict.index,
    aiIndexName: verdict.indexName,
    option: options.map(({ option }) => option).join(' '),
    list: Object.entries(axes).map(([name, rate]) => ({ name, rate: Number(rate.toFixed(3)) })),
  };
}

function confidence({ match }: Pick, { now }: Call) {
  const chances = chancesOf(match);
  const prices = pricesOf(match, 1001, now);
  const best = keys.reduce((best, key) => (chances[key] > chances[best] ? key : best));
  return {
    ...teamsOf(match, now),
    desc: `市场对“${outcomes[best]}”最有信心`,
    itemInfo: keys.map((key, i) => ({
      name: '胜平负'[i],
      cnt: `指数 ${prices[key]!.toFixed(2)}`,
      ratio: chances[key],
    })),
  };
}

function assessment({ match, verdict }: Pick, { now }: Call) {
  const chances = chancesOf(match);
  const suggest = (wanted: readonly Outcome[]) => ({
    od: Object.fromEntries(wanted.map(key => [key, outcomes[key]])),
    cnt: Number(Math.min(0.95, sum(wanted.map(key => chances[key]))).toFixed(3)),
  });
  const ordered = [...keys].sort((a, b) => chances[b] - chances[a]);
  return {
    ...teamsOf(match, now),
    desc: '综合亚洲、欧洲两类指数与市场信心得出，仅供参考',
    option: verdict.options.map(key => outcomes[key as Outcome]),
    level: verdict.level,
    info: {
      asia: suggest([chances.s > chances.f ? 's' : 'f']),
      europe: suggest(ordered.slice(0, 2)),
      trader: suggest(ordered.slice(0, 1)),
    },
  };
}

type Detail = (pick: Pick, call: Call) => object;

/** By the codes of the models that tell what they take their verdicts from. */
const details: Readonly<Record<string, Detail>> = {
  bl: radar,
  ld: radar,
  qs: trend,
  ps: trend,
  xx: confidence,
  yj: assessment,
};

/** Whoever may read a pick may read this, too. */
const answer =
  (model: Model, detail: Detail): Answer =>
  (params, call) => {
    const match = findMatch(call.world, params.digits());
    const pick = (match && pickOn(call.world, model, match)) ?? refuseMissing('该比赛暂无数据');
    if (!lockOf(pick, call).isOpen) refuse('请先解锁该选项');
    return detail(pick, call);
  };

export const aiDetails: Answers = Object.fromEntries(
  Object.entries(details).map(([code, detail]) => [
    `/ai/app/${code}Detail`,
    answer(models.find(model => model.code === code)!, detail),
  ]),
);
