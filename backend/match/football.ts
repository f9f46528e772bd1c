import type { Answers } from '../world/Call.ts';
import { leagueLists } from './leagueLists.ts';
import { matchLists } from './matchLists.ts';
import { oddsCompanies } from './odds.ts';

export const football: Answers = {
  ...matchLists('/match/app-fb-do', world => world.football),
  '/data/app-do/leagues': (_, { world }) => leagueLists(world.football),
  '/odds/app-odds-do/oddsCompany': () => oddsCompanies,
};
