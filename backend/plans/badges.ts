import type { Match, Row } from '../match/Match.ts';
import type { World } from '../world/World.ts';
import { plansOf } from './Plans.ts';

const known = new WeakMap<Row, Row>();

/** A match as the lists show it, with what experts do for it: their plans, and the faces of those who talk about it live. */
export function listRow(match: Match, world: World, now: number) {
  const row = match.row(now);
  // Plans appear on the grid on which rows change, and none after the kick-off.
  const badged = known.get(row) ?? { ...row, ...badges() };
  known.set(row, badged);
  return badged;

  function badges() {
    const plans = plansOf(world);
    const hosts = plans.hostsOf(match);
    return {
      planCnt: match.fixture.league.level === 'small' ? 0 : plans.ofMatch(match, now).length,
      liveLogos: hosts.map(({ logo }) => logo).join() || null,
      video: match.isOver(now) ? 0 : hosts.length ? 1 : row.video,
    };
  }
}
