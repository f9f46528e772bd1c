/*
 * Merges the football answers into one map from path to handler. On an equal path the later entry
 * wins, so those written out here override the spread ones.
 */
import type { Answers } from '../world/Call.ts';
import { footballDetail } from './footballDetail.ts';
import { leagueLists } from './leagueLists.ts';
import { matchLists } from './matchLists.ts';
import { oddsCompanies } from './odds.ts';
import { oddsAnswers } from './oddsAnswers.ts';

export const football: Answers = {
  ...footballDetail,
  ...matchLists('/match/app-fb-do', world => world.football),
  ...oddsAnswers('/odds/app-odds-do', world => world.football),
  '/data/app-do/leagues': (_, { world }) => leagueLists(world.football),
  '/odds/app-odds-do/oddsCompany': () => oddsCompanies,
};
