import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';
import { LeagueListEntity } from './LeagueEntity';
import { matchLists } from './matchLists';
import { ZqListEntity } from './ZqListEntity';

type Rows = readonly ZqListEntity[];

const getList = matchLists('/match/app-fb-do', ZqListEntity);

/** Football matches. The list calls take the rows that are known already and keep those that have not changed. */
export const ZqMatchApi = {
  getZqHotList: (hotId: string, known?: Rows) => getList('matchCustom', known, hotId),

  getZqAllList: (known?: Rows) => getList('matchAll', known),

  getZqMatchBeginList: (known?: Rows) => getList('matchIng', known),

  /** The matches of a day, "yyyy-MM-dd", that are to come. */
  getZqMatchScheduleList: (day: string, known?: Rows) => getList('matchSchedule', known, day),

  getZqMatchResultList: (day: string, known?: Rows) => getList('matchResult', known, day),

  getZqMatchFocus: (known?: Rows) => getList('matchFocus', known, LocalStore.loginAuth?.userId ?? ''),

  getZqHotLeague: () => ask('/data/app-do/leagues', LeagueListEntity),
};
