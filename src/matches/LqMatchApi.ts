import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';
import { LeagueListEntity } from './LeagueEntity';
import { LqListEntity } from './LqListEntity';
import { matchLists } from './matchLists';

type Rows = readonly LqListEntity[];

const getList = matchLists('/basketball/app-bb-do', LqListEntity);

/** Basketball matches. The list calls take the rows that are known already and keep those that have not changed. */
export const LqMatchApi = {
  getLqHotList: (hotId: string, known?: Rows) => getList('matchCustom', known, hotId),

  getLqAllList: (known?: Rows) => getList('matchAll', known),

  getLqBeginList: (known?: Rows) => getList('matchIng', known),

  /** The matches of a day, "yyyy-MM-dd", that are to come. */
  getLqNotBeginList: (day: string, known?: Rows) => getList('matchSchedule', known, day),

  getLqResultList: (day: string, known?: Rows) => getList('matchResult', known, day),

  getLqFocusList: (known?: Rows) => getList('matchFocus', known, LocalStore.loginAuth?.userId ?? ''),

  getHotLqLeagueList: () => ask('/basketball/app-basketball-match-do/leagues', LeagueListEntity),
};
