import type { How } from '../core/Load';
import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';
import { LeagueListEntity } from './LeagueEntity';
import { type ListState, matchLists } from './matchLists';
import { ZqListEntity } from './ZqListEntity';

type State = ListState<ZqListEntity>;

const getList = matchLists('/match/app-fb-do', ZqListEntity);

/** Football matches. The calls of lists take what the list has already. */
export const ZqMatchApi = {
  getZqHotList: (hotId: string, list?: State) => getList('matchCustom', list, hotId),

  getZqAllList: (list?: State) => getList('matchAll', list),

  getZqMatchBeginList: (list?: State) => getList('matchIng', list),

  /** The matches of a day, "yyyy-MM-dd", that are to come. */
  getZqMatchScheduleList: (day: string, list?: State) => getList('matchSchedule', list, day),

  getZqMatchResultList: (day: string, list?: State) => getList('matchResult', list, day),

  getZqMatchFocus: (list?: State) => getList('matchFocus', list, LocalStore.loginAuth?.userId ?? ''),

  getZqHotLeague: (how: How) => ask('/data/app-do/leagues', LeagueListEntity, undefined, how),
};
