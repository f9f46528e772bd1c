import { minute, second } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { footballScore } from './footballScore.ts';
import type { Fixture, Score, Side } from './Match.ts';
import { type Kick, shootOut } from './shootOut.ts';

/** The kinds of events, as the server numbers them. */
export const kinds = {
  goal: 1,
  red: 2,
  yellow: 3,
  penalty: 7,
  ownGoal: 8,
  secondYellow: 9,
  substitution: 11,
  missedPenalty: 13,
  video: 14,
  assist: 21,
  corner: 37,
} as const;

export const goalKinds: readonly number[] = [kinds.goal, kinds.penalty, kinds.ownGoal];
export const redKinds: readonly number[] = [kinds.red, kinds.secondYellow];
export const yellowKinds: readonly number[] = [kinds.yellow, kinds.secondYellow];

/** Something that happens in a match, whoever does it. */
export interface Moment {
  /** Milliseconds after the kick-off. */
  at: number;
  kind: number;
  /** The side that it counts for, also an own goal. */
  isHome: Side;
  /** The minute as it is written, such as "45+2". */
  time: string;
}

/** A time of play, in milliseconds after the kick-off. */
export interface Period {
  from: number;
  end: number;
  /** The minutes of the match before it, and those that it regularly takes. */
  before: number;
  minutes: number;
}

export interface FootballCourse {
  /** The two halves, and the extra time if there is one. */
  periods: readonly Period[];
  /** By time. */
  moments: readonly Moment[];
  /** The penalty shoot-out, if there is one. */
  kicks: readonly (Kick & { at: number })[];
  length: number;
}

const makePeriod = (from: number, before: number, minutes: number, added: number): Period => ({
  from,
  end: from + (minutes + added) * minute,
  before,
  minutes,
});

export function minuteAt({ from, before, minutes }: Period, at: number) {
  const played = Math.floor((at - from) / minute);
  return played < minutes ? String(before + played + 1) : `${before + minutes}+${played - minutes + 1}`;
}

/** The sides that have a player sent off at once and after two yellow cards; nothing where nobody is. */
export function sendingsOff({ seed, id, homeChance }: Fixture) {
  const random = new Random(seed, id, 'sending-off');
  const draw = () => (random.chance(0.13) ? ((random.chance(homeChance) ? 1 : 0) as Side) : null);
  return [draw(), draw()] as const;
}

/** All that happens in a match, from its kick-off to its end. It knows no players: lists of matches ask for it. */
export function playFootball(fixture: Fixture): FootballCourse {
  const { seed, id } = fixture;
  const score = footballScore(fixture);
  const random = new Random(seed, id, 'course');
  const first = makePeriod(0, 0, 45, random.between(1, 3));
  const last = makePeriod(first.end + 15 * minute, 45, 45, random.between(2, 6));
  const extra = makePeriod(last.end + 5 * minute, 90, 30, 1);
  const halves = [first, last];
  const moments: Moment[] = [];

  const side = (): Side => (random.chance(fixture.homeChance) ? 1 : 0);
  function add(kind: number, isHome: Side, period = random.pick(halves)) {
    const at = Math.floor((period.from + random.next() * (period.end - period.from)) / second) * second;
    const moment = { at, kind, isHome, time: minuteAt(period, at) };
    moments.push(moment);
    return moment;
  }
  const repeat = (times: number, action: () => void) => Array.from({ length: times }, action);
  const scoreGoal = (isHome: Side, period?: Period) => {
    const kind = random.pick([...Array<number>(12).fill(kinds.goal), kinds.penalty, kinds.ownGoal]);
    const goal = add(kind, isHome, period);
    if (kind === kinds.goal && random.chance(0.5)) moments.push({ ...goal, kind: kinds.assist });
  };

  const scoreAll = ([homeGoals, awayGoals]: Score, period?: Period) => {
    repeat(homeGoals, () => scoreGoal(1, period));
    repeat(awayGoals, () => scoreGoal(0, period));
  };
  scoreAll(score.regular);
  if (score.extra) scoreAll(score.extra, extra);

  repeat(random.between(4, 12), () => add(kinds.corner, side()));
  repeat(random.between(0, 5), () => add(kinds.yellow, side()));
  for (const isHome of [0, 1] as const) repeat(random.between(1, 5), () => add(kinds.substitution, isHome, last));
  const [red, twoYellows] = sendingsOff(fixture);
  if (red !== null) add(kinds.red, red);
  if (random.chance(0.13)) add(kinds.missedPenalty, side());
  if (random.chance(0.13)) add(kinds.video, side());
  if (twoYellows !== null) {
    add(kinds.yellow, twoYellows, first);
    add(kinds.secondYellow, twoYellows, last);
  }

  const periods = score.extra ? [...halves, extra] : halves;
  const from = extra.end + 3 * minute;
  const kicks = score.shootOut ? shootOut(fixture).map((kick, i) => ({ ...kick, at: from + i * minute })) : [];
  const length = kicks.length ? kicks.at(-1)!.at + minute : periods.at(-1)!.end;
  return { periods, moments: moments.sort((a, b) => a.at - b.at), kicks, length };
}
