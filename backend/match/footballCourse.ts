import { minute, second } from '../world/calendar.ts';
import { makePerson } from '../world/names.ts';
import { Random } from '../world/Random.ts';
import { footballScore, type Goals } from './footballScore.ts';
import type { Fixture } from './Match.ts';
import { homeChance } from './odds.ts';

/** The kinds of events, as the server numbers them. */
export const kinds = {
  goal: 1,
  red: 2,
  yellow: 3,
  penalty: 7,
  ownGoal: 8,
  secondYellow: 9,
  missedPenalty: 13,
  video: 14,
  assist: 21,
  corner: 37,
  on: 110,
  off: 111,
} as const;

export interface FootballEvent {
  /** Milliseconds after the kick-off. */
  at: number;
  kind: number;
  isHome: 0 | 1;
  /** The minute as it is written, such as "45+2". */
  time: string;
  name: string;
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
  events: readonly FootballEvent[];
  /** The goals of the penalty shoot-out. */
  shootOut: readonly { at: number; isHome: 0 | 1 }[];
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

/** All that happens in a match, from its kick-off to its end. */
export function playFootball(fixture: Fixture): FootballCourse {
  const { league, seed, home, away } = fixture;
  const score = footballScore(fixture);
  const random = new Random(seed, fixture.id);
  const first = makePeriod(0, 0, 45, random.between(1, 3));
  const last = makePeriod(first.end + 15 * minute, 45, 45, random.between(2, 6));
  const extra = makePeriod(last.end + 5 * minute, 90, 30, 1);
  const halves = [first, last];
  const events: FootballEvent[] = [];

  const side = (): 0 | 1 => (random.chance(homeChance(fixture)) ? 1 : 0);
  const player = (isHome: 0 | 1) =>
    makePerson(new Random(seed, (isHome ? home : away).id, random.below(16)), league.origin);

  function add(kind: number, isHome: 0 | 1, period = random.pick(halves), name = player(isHome)) {
    const at = Math.floor((period.from + random.next() * (period.end - period.from)) / second) * second;
    const event = { at, kind, isHome, time: minuteAt(period, at), name };
    events.push(event);
    return event;
  }
  const repeat = (times: number, action: () => void) => Array.from({ length: times }, action);
  const scoreGoal = (isHome: 0 | 1, period?: Period) => {
    const kind = random.pick([...Array<number>(12).fill(kinds.goal), kinds.penalty, kinds.ownGoal]);
    const scorer = player(kind === kinds.ownGoal ? ((1 - isHome) as 0 | 1) : isHome);
    const goal = add(kind, isHome, period, scorer);
    if (kind === kinds.goal && random.chance(0.5)) events.push({ ...goal, kind: kinds.assist, name: player(isHome) });
  };

  const scoreAll = ([homeGoals, awayGoals]: Goals, period?: Period) => {
    repeat(homeGoals, () => scoreGoal(1, period));
    repeat(awayGoals, () => scoreGoal(0, period));
  };
  scoreAll(score.regular);
  if (score.extra) scoreAll(score.extra, extra);

  repeat(random.between(4, 12), () => add(kinds.corner, side()));
  repeat(random.between(0, 5), () => add(kinds.yellow, side()));
  repeat(random.between(2, 8), () => {
    const off = add(kinds.off, side(), last);
    events.push({ ...off, kind: kinds.on, name: player(off.isHome) });
  });
  if (random.chance(0.13)) add(kinds.red, side());
  if (random.chance(0.13)) add(kinds.missedPenalty, side());
  if (random.chance(0.13)) add(kinds.video, side());
  if (random.chance(0.13)) {
    const booked = add(kinds.yellow, side(), first);
    add(kinds.secondYellow, booked.isHome, last, booked.name);
  }

  const periods = score.extra ? [...halves, extra] : halves;
  const shootOut = score.shootOut ? shoot(score.shootOut, extra.end + 3 * minute) : [];
  const length = shootOut.length ? shootOut.at(-1)!.at + minute : periods.at(-1)!.end;
  return { periods, events: events.sort((a, b) => a.at - b.at), shootOut, length };
}

function shoot([home, away]: Goals, from: number) {
  const goals = (count: number, isHome: 0 | 1) =>
    Array.from({ length: count }, (_, round) => ({ at: from + (round * 2 + isHome) * minute, isHome }));
  return [...goals(home, 1), ...goals(away, 0)].sort((a, b) => a.at - b.at);
}
