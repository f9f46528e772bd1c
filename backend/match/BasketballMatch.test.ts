/*
 * Builds a world with a fixed clock and checks that the views of its basketball matches agree at
 * that moment. Both tests go through the same list: one holds the box scores against the row and
 * against each other, the other holds the trend of the lead and the text live against the score.
 */
import { expect, test } from 'vitest';
import { minute } from '../world/calendar.ts';
import { World } from '../world/World.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { boxScore, totalsOf } from './basketballBox.ts';
import { leadByMinute } from './basketballStatistics.ts';
import { basketballText } from './basketballText.ts';

const evening = new Date(2026, 2, 5, 20, 2).getTime();
const { basketball } = new World({ now: () => evening, matches: 400 });
/**
 * The list reaches hours ahead, and a fate can leave a match with a length of 0. Both kinds are
 * left out.
 */
const matches = (basketball.current(evening) as BasketballMatch[]).filter(
  match => match.hasBegun(evening) && match.length > 0,
);

test('adds the box scores up to the score board', () => {
  for (const match of matches) {
    const row = match.row(evening) as Record<string, string>;
    const boxes = ([0, 1] as const).map(side => boxScore(match, side, evening));
    const totals = boxes.map(totalsOf);
    expect(totals.map(({ points }) => points)).toEqual([Number(row.awayScore), Number(row.homeScore)]);

    const begun = match.begun(evening);
    for (const [side, own] of totals.entries()) {
      const others = totals[1 - side]!;
      const box = boxes[side]!;
      // Five players share every basket, so the sum of a team is five times the difference: 80 to
      // 75 gives 25 and -25.
      expect(own.plusMinus).toBe((own.points - others.points) * 5);
      // Threes are among the field goals too, so each adds just one more: 30 field goals, 10 of
      // them threes, and 15 free throws make 85.
      expect(own.points).toBe(own.fieldGoalsScored * 2 + own.threePointsScored + own.freeThrowsScored);
      // A period that has begun also holds its fouls still to come, hence the cut at the time
      // elapsed.
      const fouls = begun.flatMap(({ fouls }) => fouls).filter(({ at }) => at <= match.elapsed(evening));
      expect(own.personalFouls).toBe(fouls.filter(({ isHome }) => isHome === Boolean(side)).length);
      if (match.isFinished(evening)) {
        expect(own.minutes).toBe(begun.reduce((sum, { minutes }) => sum + minutes * 5, 0));
      }

      expect(Math.max(...box.map(({ personalFouls }) => personalFouls))).toBeLessThan(6);
      expect(box.filter(({ isOnCourt }) => isOnCourt)).toHaveLength(match.isOver(evening) ? 0 : 5);
      expect(new Set(box.map(({ player }) => player.name)).size).toBe(box.length);
    }
    const misses = totals.map(
      ({ fieldGoalsTotal, fieldGoalsScored, freeThrowsTotal, freeThrowsScored }) =>
        fieldGoalsTotal - fieldGoalsScored + freeThrowsTotal - freeThrowsScored,
    );
    // A miss gives one rebound to either team, so only the sums of both teams can be compared.
    expect(totals[0]!.rebounds + totals[1]!.rebounds).toBe(misses[0]! + misses[1]!);
  }
});

test('ends the trend at the difference, and tells the same baskets in the text live', () => {
  const lengths: number[] = [];
  let missing = 0;
  for (const match of matches) {
    const trend = leadByMinute(match, evening);
    const periods = basketballText(match, evening);
    if (!trend.length) missing++;
    else expect(trend.at(-1)!.at(-1)).toBe(match.lead(evening));
    lengths.push(...periods.map(({ data }) => data.length));

    const latest = periods.at(-1)?.data[0];
    const { homeScore, awayScore } = match.row(evening);
    if (latest) expect(latest.scores).toBe(`${awayScore} - ${homeScore}`);
    // Each period has its newest line first. Turned round, the text of ten minutes ago has to be
    // the beginning of this one.
    const lines = periods.flatMap(({ data }) => data.toReversed());
    const earlier = basketballText(match, evening - 10 * minute).flatMap(({ data }) => data.toReversed());
    expect(lines.slice(0, earlier.length)).toEqual(earlier);
  }
  expect(missing).toBeGreaterThan(0);
  expect(Math.max(...lengths)).toBeGreaterThan(30);
  expect(Math.min(...lengths)).toBe(0);
});
