import { listRow } from '../plans/badges.ts';
import { fixturesOf } from '../plans/matches.ts';
import type { World } from '../world/World.ts';
import { isCovered } from './coverage.ts';

/**
 * Finds a match of the present by the fields of its row in the lists, and by whether `text` or `statistics` are told of
 * it. True and false ask only whether there is anything.
 */
export function matchOfKind(world: World, { sportsId = 1, ...wishes }: Record<string, unknown>) {
  const now = world.now();
  const fits = (row: Record<string, unknown>) =>
    Object.entries(wishes).every(([key, wish]) => (typeof wish === 'boolean' ? Boolean(row[key]) : row[key]) === wish);
  return fixturesOf(world, Number(sportsId))
    .current(now)
    .find(match =>
      fits({
        ...listRow(match, world, now),
        text: isCovered(match.fixture, 'text'),
        statistics: isCovered(match.fixture, 'statistics'),
      }),
    )?.fixture.id;
}
