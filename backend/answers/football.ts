import { oddsCompanies } from '../world/odds.ts';
import type { Answers } from './Call.ts';
import { leagueLists } from './leagueLists.ts';
import { matchLists } from './matchLists.ts';

export const football: Answers = {
  ...matchLists('/match/app-fb-do', world => world.football),
  '/data/app-do/leagues': (_, { world }) => leagueLists(world.football),
  '/odds/app-odds-do/oddsCompany': () => oddsCompanies,
};
