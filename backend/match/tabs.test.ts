/*
 * Checks that the flags a match's info gives for its tabs agree with the data behind them. Both
 * sports are tested for plans, football also for missing players, on one evening with a fixed
 * clock.
 */
import { expect, test } from 'vitest';
import { plansOf } from '../plans/Plans.ts';
import { Call } from '../world/Call.ts';
import { World } from '../world/World.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { basketballInfo } from './basketballInfo.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { footballInfo } from './footballInfo.ts';
import { footballSheet } from './footballSheet.ts';

const evening = new Date(2026, 2, 4, 20, 30).getTime();
const world = new World({ now: () => evening });
const call = new Call(world, {});

test('a match offers its plans and missing players only when there are any', () => {
  const offers = new Set<string>();
  for (const match of world.football.current(evening) as FootballMatch[]) {
    const { plan, injure, lineup } = footballInfo(match, call);
    // Each side is asked for in turn but written under the home key, so the same field is read
    // twice.
    const missing = ([0, 1] as const).flatMap(
      side => footballSheet(match, side, evening, 'home').homeSuspend as object[],
    );
    expect(plan).toBe(plansOf(world).ofMatch(match, evening).length > 0);
    expect(injure).toBe(lineup && missing.length > 0);
    offers.add(`plan ${plan}`).add(`injure ${injure}`);
  }
  // Both flags must occur as true and as false, which makes four entries; otherwise the
  // comparisons above could pass without testing one case.
  expect(offers.size).toBe(4);
  for (const match of world.basketball.current(evening) as BasketballMatch[]) {
    expect(basketballInfo(match, call).plan).toBe(plansOf(world).ofMatch(match, evening).length > 0);
  }
});
