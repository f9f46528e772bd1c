import { BasketballMatch, basketballFates } from './BasketballMatch.ts';
import { addBasketballLeagues } from './basketballLeagues.ts';
import { totalScore } from './basketballScore.ts';
import { FootballMatch, footballFates } from './FootballMatch.ts';
import type { Fate } from './fates.ts';
import { addFootballLeagues } from './footballLeagues.ts';
import { finalScore, homeWins } from './footballScore.ts';
import type { LeagueBook } from './LeagueBook.ts';
import type { Fixture, Match, Score } from './Match.ts';
import type { Outcome } from './Tallies.ts';

/** What tells the two sports apart when matches are drawn. */
export interface Sport {
  id: number;
  addLeagues: (book: LeagueBook) => void;
  /** About how many matches kick off every five minutes. */
  kickOffs: number;
  /** The steps between two matches of a small league's round. These spread shoot-outs and overtimes evenly over the day. */
  pause: number;
  points: Record<Outcome, number>;
  /** Whether tables go by the points for each match: teams may not have played equally many. */
  ranksByRate: boolean;
  /** The score that counts in tables. */
  scoreOf: (fixture: Fixture) => Score;
  /** Who goes on in a cup. */
  homeWins: (fixture: Fixture) => boolean;
  create: (fixture: Fixture) => Match;
  /** How the server numbers a match that is over, and those that were not played to their end. */
  finished: number;
  fates: Record<Fate['kind'], number | string>;
}

export const football: Sport = {
  id: 1,
  addLeagues: addFootballLeagues,
  kickOffs: 3,
  pause: 9,
  points: { won: 3, drawn: 1, lost: 0 },
  ranksByRate: false,
  scoreOf: finalScore,
  homeWins,
  create: fixture => new FootballMatch(fixture),
  finished: 7,
  fates: footballFates,
};

export const basketball: Sport = {
  id: 2,
  addLeagues: addBasketballLeagues,
  kickOffs: 1,
  pause: 7,
  points: { won: 2, drawn: 1, lost: 1 },
  ranksByRate: true,
  scoreOf: totalScore,
  homeWins(fixture) {
    const [home, away] = totalScore(fixture);
    return home > away;
  },
  create: fixture => new BasketballMatch(fixture),
  finished: 10,
  fates: basketballFates,
};
