import type { Team } from '../match/leagues.ts';
import type { Match } from '../match/Match.ts';
import { offeredPlays } from '../match/odds.ts';
import { quote } from '../plans/matches.ts';
import { hour } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import { plansOn } from './planCounts.ts';

/** What a model says about a match: the options that it suggests, and its figures. */
export interface Verdict {
  /** The play that the options belong to. */
  code: number;
  options: readonly string[];
  index?: string;
  indexName?: string;
  level?: number;
  content?: string;
}

/** How likely each outcome is, by the odds. */
type Chances = Readonly<Record<'s' | 'p' | 'f', number>>;

const result = 1001;
const handicap = 1006;

/** When the models look at the odds. */
export const lookedAt = ({ fixture }: Match) => fixture.kickOff - 12 * hour;

/** What the first company asks for the options of a play. */
export const pricesOf = (match: Match, code: number, time: number) =>
  Object.fromEntries([...quote(match, code, time)!.prices].map(([key, price]) => [key, Number(price)]));

export function chancesOf(match: Match, time = lookedAt(match)): Chances {
  const { s, p, f } = pricesOf(match, result, time) as Record<keyof Chances, number>;
  const all = 1 / s + 1 / p + 1 / f;
  return { s: 1 / s / all, p: 1 / p / all, f: 1 / f / all };
}

const byChance = (chances: Chances) =>
  (Object.keys(chances) as (keyof Chances)[]).sort((a, b) => chances[b] - chances[a]);

/** By what part each price has changed since it was first asked. */
function changes(match: Match, code: number) {
  const [first, last] = [pricesOf(match, code, 0), pricesOf(match, code, lookedAt(match))];
  return Object.entries(first).map(([key, price]) => ({ key, change: last[key]! / price - 1 }));
}

/**
 * The line that the prices of a handicap amount to. The dearer the side that gives the start, the smaller the start that
 * would even them out.
 */
export function effectiveLine(match: Match, time: number) {
  const { s, f } = pricesOf(match, handicap, time) as { s: number; f: number };
  return Number(quote(match, handicap, time)!.line) + Math.round((s - f) * 12) / 4;
}

/** How many matches in a row a team has not won, as far as the last months tell. */
function winless({ football }: World, team: Team, match: Match) {
  const before = lookedAt(match);
  const past = football.fixturesOf(team, before - 90 * 24 * hour, before, before).map(({ id }) => football.find(id)!);
  const won = past.findLastIndex(match => match.isOver(before) && leadOf(match, team) > 0);
  return past.length - 1 - won;
}

/** By how much a team has won. */
function leadOf(match: Match, team: Team) {
  const lead = match.lead(match.end);
  return match.fixture.home === team ? lead : -lead;
}

/** What each model looks for, by its number. Most matches give it nothing. */
export const verdicts: Readonly<Record<number, (match: Match, world: World) => Verdict | undefined>> = {
  1(match) {
    const chances = chancesOf(match);
    const underdog = chances.s < chances.f ? 's' : 'f';
    if (chances[underdog] < 0.24) return undefined;
    const index = String(Math.round(100 - chances[byChance(chances)[0]!] * 80));
    return { code: result, options: [underdog, 'p'], index, indexName: '冷门指数' };
  },

  2(match) {
    const chances = chancesOf(match);
    const favourite = chances.s > chances.f ? 's' : 'f';
    if (chances[favourite] < 0.43) return undefined;
    const index = String(Math.round(50 + chances[favourite] * 60));
    return { code: result, options: [favourite], index, indexName: '稳胆指数' };
  },

  3(match) {
    const [fallen] = changes(match, result).sort((a, b) => a.change - b.change);
    if (fallen!.change > -0.025) return undefined;
    return {
      code: result,
      options: [fallen!.key],
      index: `${(-fallen!.change * 100).toFixed(1)}%`,
      indexName: '异动指数',
    };
  },

  4: match => ({ code: result, options: byChance(chancesOf(match)).slice(0, 1) }),

  5(match) {
    const chances = chancesOf(match);
    const [first, second, third] = byChance(chances);
    const isClear = chances[first!] > 0.56;
    const level = Math.min(5, Math.round((1 - chances[third!]) * 10) - 4);
    return { code: result, options: isClear ? [first!] : [first!, second!], level };
  },

  6(match) {
    if (offeredPlays(match.fixture) < 2) return undefined;
    const [fallen] = changes(match, handicap).sort((a, b) => a.change - b.change);
    const [before, now] = [0, lookedAt(match)].map(time => Math.abs(effectiveLine(match, time)));
    // Its signs: the start has grown or shrunk, or only the price has fallen.
    const index = now! > before! ? '1' : now! < before! ? '2' : '3';
    return { code: handicap, options: [fallen!.key], index };
  },

  7(match, world) {
    const { home, away } = match.fixture;
    const [atHome, asGuests] = [home, away].map(team => winless(world, team, match));
    const [team, count, key] = atHome! >= asGuests! ? [home, atHome!, 's'] : [away, asGuests!, 'f'];
    if (count < 5) return undefined;
    return {
      code: result,
      options: [key, 'p'],
      index: String(count),
      indexName: '连续不胜',
      content: `${team.name}近${count}场不胜`,
    };
  },

  9: (match, world) => (plansOn(world, match, lookedAt(match)).length ? { code: result, options: [] } : undefined),
};
