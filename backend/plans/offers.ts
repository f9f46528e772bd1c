import { mostInHalf } from '../match/footballScore.ts';
import type { Match } from '../match/Match.ts';
import { quote } from './matches.ts';
import type { Play } from './plays.ts';

/** A line of a play, and the prices of its options. */
export interface Offer {
  line: string | null;
  prices: ReadonlyMap<string, string>;
}

/** What the bookmakers pay back. */
const payback = 0.9;

/** How often so many goals fall, by the most that can in a half, and each of the ways in which they can. */
const totals = (most: number) =>
  Array.from({ length: 2 * most + 1 }, (_, total) => (most + 1 - Math.abs(most - total)) / (most + 1) ** 2);
const ways = (count: number, of: number, chance: number) => {
  let result = chance ** count * (1 - chance) ** (of - count);
  for (let i = 1; i <= count; i++) result *= (of - count + i) / i;
  return result;
};

/** What the bookmakers go by: the home side's share of the goals, and the most that can fall in a half. */
interface Chances {
  homeShare: number;
  most: number;
}

/** How likely each course of a football match is. */
const scores = ({ homeShare, most }: Chances) =>
  totals(most).flatMap((chance, total) => split(total, homeShare, chance));

const split = (total: number, homeShare: number, chance: number) =>
  upTo(total).flatMap(home =>
    upTo(home).flatMap(halfHome =>
      upTo(total - home).map(halfAway => ({
        score: { home, away: total - home, half: () => [halfHome, halfAway] as const },
        chance: chance * ways(home, total, homeShare) * ways(halfHome, home, 0.46) * ways(halfAway, total - home, 0.46),
      })),
    ),
  );

const upTo = (limit: number) => Array.from({ length: limit + 1 }, (_, i) => i);

const known = new Map<string, Offer>();

/** The prices of a line follow from the chances alone, and many matches have the same. */
function offer(play: Play, { homeChance, league }: Match['fixture'], line: string | null) {
  const chances = { homeShare: Math.round(homeChance * 50) / 50, most: mostInHalf(league) };
  const name = `${play.code} ${Object.values(chances)} ${line}`;
  const offer = known.get(name) ?? priced(play, chances, line);
  known.set(name, offer);
  return offer;
}

function priced(play: Play, chances: Chances, line: string | null): Offer {
  const shares = new Map<string, number>();
  for (const { score, chance } of scores(chances)) {
    const key = play.outcome(score, Number(line))!;
    shares.set(key, (shares.get(key) ?? 0) + chance);
  }
  const price = (key: string) => Math.min(99, Math.max(1.05, payback / (shares.get(key) ?? 0))).toFixed(2);
  return { line, prices: new Map(Object.keys(play.options).map(key => [key, price(key)])) };
}

/** The plays that no company quotes, and their lines. */
const linesOf: Readonly<Record<number, (homeShare: number) => readonly (string | null)[]>> = {
  1004: () => [null],
  1005: () => [null],
  1008: homeShare => ['0', homeShare > 0.5 ? '-1' : '1'],
};

/** What a play offers in a match at a time, by line. */
export function offersOf(match: Match, play: Play, time: number): readonly Offer[] {
  const { fixture } = match;
  const lines = linesOf[play.code]?.(fixture.homeChance);
  return lines?.map(line => offer(play, fixture, line)) ?? [quote(match, play.code, time)!];
}
