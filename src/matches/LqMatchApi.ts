import type { How } from '../core/Load';
import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';
import { LeagueListEntity } from './LeagueEntity';
import { LqListEntity } from './LqListEntity';
import { type ListState, matchLists } from './matchLists';

type State = ListState<LqListEntity>;

const getList = matchLists('/basketball/app-bb-do', LqListEntity);

/** Basketball matches. The calls of lists take what the list has already. */
export const LqMatchApi = {
  getLqHotList: (hotId: string, list?: State) => getList('matchCustom', list, hotId),

  getLqAllList: (list?: State) => getList('matchAll', list),

  getLqBeginList: (list?: State) => getList('matchIng', list),

  /** The matches of a day, "yyyy-MM-dd", that are to come. */
  getLqNotBeginList: (day: string, list?: State) => getList('matchSchedule', list, day),

  getLqResultList: (day: string, list?: State) => getList('matchResult', list, day),

  getLqFocusList: (list?: State) => getList('matchFocus', list, LocalStore.loginAuth?.userId ?? ''),

  getHotLqLeagueList: (how: How) =>
    ask('/basketball/app-basketball-match-do/leagues', LeagueListEntity, undefined, how),
};
