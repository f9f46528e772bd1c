/*
 * Gathers what differs between football and basketball into two objects of one shape, so that
 * shared code can take a sport as a value. Scores, match objects and league setup come from each
 * sport's own modules.
 */
import { BasketballMatch, basketballFates } from './BasketballMatch.ts';
import { addBasketballLeagues } from './basketballLeagues.ts';
import { totalScore } from './basketballScore.ts';
import { FootballMatch, footballFates } from './FootballMatch.ts';
import { addFootballLeagues } from './footballLeagues.ts';
import { finalScore, homeWins } from './footballScore.ts';
import type { Sport } from './Sport.ts';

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

/**
 * A lost match still earns a point: three wins and two losses make 3 * 2 + 2 * 1 = 8.
 */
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
