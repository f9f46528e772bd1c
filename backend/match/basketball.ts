/*
 * Merges the basketball answers, keyed by path, into one table: match page, lists, odds and
 * leagues. Where two parts share a path, the later entry wins.
 */
import type { Answers } from '../world/Call.ts';
import { basketballDetail } from './basketballDetail.ts';
import { leagueLists } from './leagueLists.ts';
import { matchLists } from './matchLists.ts';
import { oddsAnswers } from './oddsAnswers.ts';

export const basketball: Answers = {
  ...basketballDetail,
  ...matchLists('/basketball/app-bb-do', world => world.basketball),
  ...oddsAnswers('/basketball/app-odds-do', world => world.basketball),
  '/basketball/app-basketball-match-do/leagues': (_, { world }) => leagueLists(world.basketball),
};
