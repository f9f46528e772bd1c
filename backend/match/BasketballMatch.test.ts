import { expect, test } from 'vitest';
import { minute } from '../world/calendar.ts';
import { World } from '../world/World.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { boxScore, totalOf } from './basketballBox.ts';
import { leadByMinute } from './basketballStatistics.ts';
import { basketballText } from './basketballText.ts';

const evening = new Date(2026, 2, 5, 20, 2).getTime();
const { basketball } = new World({ now: () => evening, matches: 400 });
const matches = (basketball.current(evening) as BasketballMatch[]).filter(
  match => match.hasBegun(evening) && match.length > 0,
);

test('adds the box scores up to the score board', () => {
  for (const match of matches) {
    const row = match.row(evening) as Record<string, string>;
    const [away, home] = [boxScore(match, 0, evening), boxScore(match, 1, evening)];
    expect([totalOf(home, 'points'), totalOf(away, 'points')]).toEqual([Number(row.homeScore), Number(row.awayScore)]);

    const begun = match.begun(evening);
    const isOver = match.isOver(evening);
    for (const [own, others, side] of [
      [home, away, 1],
      [away, home, 0],
    ] as const) {
      const lead = totalOf(own, 'points') - totalOf(others, 'points');
      expect(totalOf(own, 'plusMinus')).toBe(lead * 5);
      expect(totalOf(own, 'points')).toBe(
        totalOf(own, 'fieldGoalsScored') * 2 + totalOf(own, 'threePointsScored') + totalOf(own, 'freeThrowsScored'),
      );
      const misses = own
        .concat(others)
        .reduce(
          (sum, { fieldGoalsTotal, fieldGoalsScored, freeThrowsTotal, freeThrowsScored }) =>
            sum + fieldGoalsTotal - fieldGoalsScored + freeThrowsTotal - freeThrowsScored,
          0,
        );
      expect(totalOf(own, 'rebounds') + totalOf(others, 'rebounds')).toBe(misses);
      expect(Math.max(...own.map(({ personalFouls }) => personalFouls))).toBeLessThan(6);
      expect(own.filter(({ isOnCourt }) => isOnCourt)).toHaveLength(isOver ? 0 : 5);
      expect(own.filter(({ isStarter }) => isStarter)).toHaveLength(5);
      expect(new Set(own.map(({ player }) => player.name)).size).toBe(own.length);
      if (match.isFinished(evening)) {
        expect(totalOf(own, 'minutes')).toBe(begun.reduce((sum, { minutes }) => sum + minutes * 5, 0));
      }
      const fouls = begun
        .flatMap(({ fouls }) => fouls)
        .filter(({ at, isHome }) => at <= match.elapsed(evening) && Number(isHome) === side);
      expect(totalOf(own, 'personalFouls')).toBe(fouls.length);
    }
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
    const lines = periods.flatMap(({ data }) => data.toReversed());
    const earlier = basketballText(match, evening - 10 * minute).flatMap(({ data }) => data.toReversed());
    expect(lines.slice(0, earlier.length)).toEqual(earlier);
  }
  expect(missing).toBeGreaterThan(0);
  expect(Math.max(...lengths)).toBeGreaterThan(30);
  expect(Math.min(...lengths)).toBe(0);
});
