import { minute } from '../world/calendar.ts';
import type { Fixture } from './Match.ts';

export interface Fate {
  kind: 'cancelled' | 'interrupted' | 'abandoned' | 'postponed' | 'undecided';
  /** How much is played before. */
  minutes: number;
}

const fates: Record<number, Fate> = {
  7: { kind: 'cancelled', minutes: 0 },
  17: { kind: 'interrupted', minutes: 58 },
  27: { kind: 'abandoned', minutes: 33 },
  37: { kind: 'postponed', minutes: 0 },
  45: { kind: 'undecided', minutes: 0 },
};

/**
 * What keeps a match from being played to its end. It happens to five of 48 in the small leagues, and to few in the
 * large ones. Nothing keeps a cup or playoffs from going on.
 */
export const fateOf = ({ number, league, part }: Fixture) =>
  league.cup || part === 'knockOut' ? undefined : fates[number % (league.level === 'small' ? 48 : 480)];

/** The same as far as it is known by a time: a match that is never played is called off long before. */
export function fateAt(fixture: Fixture, now: number) {
  const fate = fateOf(fixture);
  return fate && (!fate.minutes || now >= fixture.kickOff + fate.minutes * minute) ? fate : undefined;
}
