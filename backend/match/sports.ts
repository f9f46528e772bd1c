import { BasketballMatch } from './BasketballMatch.ts';
import { FootballMatch } from './FootballMatch.ts';
import { basketballLeagues, footballLeagues } from './leagues.ts';
import type { Fixture, Match } from './Match.ts';

/** What tells the two sports apart when matches are drawn. */
export interface Sport {
  id: number;
  leagues: typeof footballLeagues;
  /** The matches that kick off every five minutes. */
  kickOffs: number;
  /** Every how many matches one belongs to a larger league, and one to a cup. */
  largeEvery: number;
  cupEvery: number;
  create: (fixture: Fixture) => Match;
}

export const football: Sport = {
  id: 1,
  leagues: footballLeagues,
  kickOffs: 3,
  largeEvery: 19,
  cupEvery: 8,
  create: fixture => new FootballMatch(fixture),
};

export const basketball: Sport = {
  id: 2,
  leagues: basketballLeagues,
  kickOffs: 1,
  largeEvery: 11,
  cupEvery: Number.POSITIVE_INFINITY,
  create: fixture => new BasketballMatch(fixture),
};
