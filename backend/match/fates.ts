import type { Fixture } from './Match.ts';

interface Fate {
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

/** What keeps a match from being played to its end. It happens to five of every 48. */
export const fateOf = ({ number }: Fixture) => fates[number % 48];
