import { hasPieces } from '../ai/matchPieces.ts';
import { extentOf } from '../intelligence/remark.ts';
import { reportsOn } from '../intelligence/reports.ts';
import { listRow } from '../plans/badges.ts';
import { hour } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import { fixturesOf } from './bySport.ts';
import { isCovered } from './coverage.ts';

/** How far back a match may lie that is rarer than others. */
const days = 3;

/**
 * Finds a match of the present or of the last days by the fields of its row in the lists, and by whether `text`,
 * `statistics` or `ratings` are told of it; also by how much its `report` says, the number of those from overseas, and whether the
 * `ai` models say anything.
 * True and false ask only whether there is anything.
 */
export function matchOfKind(world: World, { sportsId = 1, ...wishes }: Record<string, unknown>) {
  const now = world.now();
  const fits = (row: Record<string, unknown>) =>
    Object.entries(wishes).every(([key, wish]) => (typeof wish === 'boolean' ? Boolean(row[key]) : row[key]) === wish);
  const fixtures = fixturesOf(world, Number(sportsId));
  for (let time = now; time > now - days * 24 * hour; time -= 4 * hour) {
    const found = fixtures.current(time).find(match =>
      fits({
        ...listRow(match, world, now),
        text: isCovered(match.fixture, 'text'),
        statistics: isCovered(match.fixture, 'statistics'),
        ratings: isCovered(match.fixture, 'ratings'),
        report: extentOf(match.fixture),
        overseas: reportsOn(match).length,
        ...('ai' in wishes && { ai: hasPieces(world, match) }),
      }),
    );
    if (found) return found.fixture.id;
  }
  return undefined;
}
