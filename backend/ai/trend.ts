import type { Match } from '../match/Match.ts';
import type { Call } from '../world/Call.ts';
import { minute } from '../world/calendar.ts';
import type { Pick } from './picks.ts';
import { teamsOf } from './teamsOf.ts';
import { effectiveLine, pricesOf } from './verdicts.ts';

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

/** How the odds of a match have moved. */
export function trend({ match, model }: Pick, { now }: Call) {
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
  return {
    matchInfo: { ...names, homeScore90, guestScore90 },
    min: 0,
    max: Math.ceil(Math.max(...Object.values(start!), ...Object.values(end!)) / 2.5) * 2.5,
    hours: 5,
    list,
    ...(!isHandicap && Object.fromEntries(['s', 'p', 'f'].map(key => [key, move(key)]))),
  };
}
