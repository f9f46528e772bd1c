/*
 * Sums each side's box score into pairs of figures to compare, and samples the lead once per clock
 * minute for a trend line. Both functions return an empty list for a match whose subject is not
 * covered.
 */
import type { BasketballMatch } from './BasketballMatch.ts';
import { boxScore, type Line, totalsOf } from './basketballBox.ts';
import { isCovered } from './coverage.ts';

const throws = [
  ['投篮', 'fieldGoalsScored', 'fieldGoalsTotal'],
  ['三分', 'threePointsScored', 'threePointsTotal'],
  ['罚球', 'freeThrowsScored', 'freeThrowsTotal'],
] as const satisfies (readonly [string, keyof Line, keyof Line])[];

const others = [
  ['篮板', 'rebounds'],
  ['前场篮板', 'offensiveRebounds'],
  ['后场篮板', 'defensiveRebounds'],
  ['助攻', 'assists'],
  ['抢断', 'steals'],
  ['盖帽', 'blocks'],
  ['失误', 'turnovers'],
  ['犯规', 'personalFouls'],
] as const satisfies (readonly [string, keyof Line])[];

/** The statistics of both sides so far, as numbers and as they are shown. */
export function basketballStatistics(match: BasketballMatch, now: number) {
  if (!match.hasBegun(now) || !isCovered(match.fixture, 'statistics')) return [];
  // Away comes first, as side 0, and the destructuring in compare relies on that order.
  const sides = [totalsOf(boxScore(match, 0, now)), totalsOf(boxScore(match, 1, now))];
  const compare = (name: string, write: (totals: Line) => readonly [value: number, shown: string]) => {
    const [[away, awayVis], [home, homeVis]] = sides.map(write) as [[number, string], [number, string]];
    return { name, away: String(away), home: String(home), awayVis, homeVis };
  };
  return [
    ...throws.map(([name, scored, total]) =>
      compare(name, totals => {
        // Without attempts the share is 0, which avoids dividing by zero; 5 of 12 gives 42.
        const share = totals[total] ? Math.round((totals[scored] / totals[total]) * 100) : 0;
        return [share, `${totals[scored]}/${totals[total]} (${share}%)`];
      }),
    ),
    ...others.map(([name, figure]) => compare(name, totals => [totals[figure], String(totals[figure])])),
  ];
}

/** By how much the home side has led after each minute on the clock, in each period that has begun. */
export function leadByMinute(match: BasketballMatch, now: number) {
  const { fixture } = match;
  if (!isCovered(fixture, 'trend')) return [];
  const elapsed = match.elapsed(now);
  return match.begun(now).map(({ from, end, minutes }) => {
    // Milliseconds of real time that one minute on the clock takes.
    const length = (end - from) / minutes;
    // The added millisecond counts a minute from its very start. With 60000 per minute, 150000
    // into a period gives 3 entries, the last taken at the present moment.
    const played = Math.min(minutes, Math.ceil((elapsed + 1 - from) / length));
    return Array.from({ length: played }, (_, i) =>
      match.lead(fixture.kickOff + Math.min(elapsed, from + (i + 1) * length)),
    );
  });
}
