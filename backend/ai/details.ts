import { pastMatches, pastMeetings } from '../match/histories.ts';
import type { Match } from '../match/Match.ts';
import { endOf, findMatch } from '../plans/matches.ts';
import { type Answer, type Answers, type Call, refuse } from '../world/Call.ts';
import { minute } from '../world/calendar.ts';
import { lockOf } from './access.ts';
import { type Model, models } from './models.ts';
import { type Pick, pickOn } from './picks.ts';
import { chancesOf, effectiveLine, pricesOf } from './verdicts.ts';

const outcomes = { s: '主胜', p: '平局', f: '主负' } as const;
type Outcome = keyof typeof outcomes;
const keys = Object.keys(outcomes) as Outcome[];

/** Scores travel as texts. */
function teamsOf(match: Match, now: number) {
  const { home, away } = match.fixture;
  const [homeScore, guestScore] = match.hasBegun(now) && match.length ? match.score(now).map(String) : [null, null];
  return { homeName: home.name, guestName: away.name, homeScore, guestScore };
}

/** The samples of a trend are numbered from 1, the first price, to 50, the kick-off. The 46th lies five hours before. */
const [lateSample, lastSample] = [46, 50];
const [first, late] = [14 * 24 * 60, 5 * 60];
const minutesBefore = (i: number) =>
  i > lateSample
    ? (late * (lastSample - i)) / (lastSample - lateSample)
    : late + (first - late) * ((lateSample - i) / (lateSample - 1)) ** 3;

/** The odds at each of these times so far. Of every other match only a third of the early ones is kept. */
function samplesOf(match: Match, now: number, values: (time: number) => object) {
  const isRare = match.fixture.number % 2 === 1;
  return Array.from({ length: lastSample }, (_, n) => n + 1)
    .filter(i => !isRare || i % 3 === 1 || i > lateSample)
    .map(i => ({ i, time: match.fixture.kickOff - minutesBefore(i) * minute }))
    .filter(({ time }) => time <= now)
    .map(({ i, time }) => ({ i, ...values(time) }));
}

function trend({ match, model }: Pick, { now }: Call) {
  const isHandicap = model.code === 'ps';
  const code = isHandicap ? 1006 : 1001;
  const list = samplesOf(match, now, time => ({
    ...pricesOf(match, code, time),
    ...(isHandicap && { line: effectiveLine(match, time) }),
  }));
  const [start, end] = [0, now].map(time => pricesOf(match, code, time));
  const { homeScore: homeScore90, guestScore: guestScore90, ...names } = teamsOf(match, now);
  const move = (key: string) => {
    const change = (end![key]! / start![key]! - 1) * 100;
    const word = Math.abs(change) < 0.5 ? '基本不变' : `${change > 0 ? '上升' : '下降'}${Math.abs(change).toFixed(1)}%`;
    return `初始${start![key]!.toFixed(2)}，最新${end![key]!.toFixed(2)}，${word}`;
  };
  const values = keys.flatMap(key => [start![key] ?? 0, end![key] ?? 0]);
  return {
    matchInfo: { ...names, homeScore90, guestScore90 },
    min: 0,
    max: Math.ceil(Math.max(...values) / 2.5) * 2.5,
    hours: 5,
    list,
    ...(!isHandicap && Object.fromEntries(keys.map(key => [key, move(key)]))),
  };
}

const share = (part: number, all: number) => Math.min(0.98, Math.max(0.05, all ? part / all : 0.5));
const sum = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0);

/** What speaks for the side that the model suggests. */
function radar({ match, verdict, options }: Pick, { world, now }: Call) {
  const { home, away, kickOff, season } = match.fixture;
  const key = verdict.options[0]!;
  const [team, other] = key === 'f' ? [away, home] : [home, away];
  const goals = (past: Match) => {
    const score = past.score(endOf(past));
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
    const pick = (match && pickOn(call.world, model, match)) ?? refuse('该比赛暂无数据');
    if (!lockOf(pick, call).isOpen) refuse('请先解锁该选项');
    return detail(pick, call);
  };

export const aiDetails: Answers = Object.fromEntries(
  Object.entries(details).map(([code, detail]) => [
    `/ai/app/${code}Detail`,
    answer(models.find(model => model.code === code)!, detail),
  ]),
);
