import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';
import { LeagueListEntity } from './LeagueEntity';
import { matchLists } from './matchLists';
import { ZqListEntity } from './ZqListEntity';

type Rows = readonly ZqListEntity[];

const getList = matchLists('/match/app-fb-do', ZqListEntity);

/** Football matches. The list calls take the rows that are known already and keep those that have not changed. */
export class ZqMatchApi {
  static getZqHotList(hotId: string, known?: Rows) {
    return getList('matchCustom', known, hotId);
  }

  static getZqAllList(known?: Rows) {
    return getList('matchAll', known);
  }

  static getZqMatchBeginList(known?: Rows) {
    return getList('matchIng', known);
  }

  /** The matches of a day, "yyyy-MM-dd", that are to come. */
  static getZqMatchScheduleList(day: string, known?: Rows) {
    return getList('matchSchedule', known, day);
  }

  static getZqMatchResultList(day: string, known?: Rows) {
    return getList('matchResult', known, day);
  }

  static getZqMatchFocus(known?: Rows) {
    return getList('matchFocus', known, LocalStore.loginAuth?.userId ?? '');
  }

  static getZqHotLeague() {
    return ask('/data/app-do/leagues', LeagueListEntity);
  }
}
