import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';
import { LeagueListEntity } from './LeagueEntity';
import { LqListEntity } from './LqListEntity';
import { matchLists } from './matchLists';

type Rows = readonly LqListEntity[];

const getList = matchLists('/basketball/app-bb-do', LqListEntity);

/** Basketball matches. The list calls take the rows that are known already and keep those that have not changed. */
export class LqMatchApi {
  static getLqHotList(hotId: string, known?: Rows) {
    return getList('matchCustom', known, hotId);
  }

  static getLqAllList(known?: Rows) {
    return getList('matchAll', known);
  }

  static getLqBeginList(known?: Rows) {
    return getList('matchIng', known);
  }

  /** The matches of a day, "yyyy-MM-dd", that are to come. */
  static getLqNotBeginList(day: string, known?: Rows) {
    return getList('matchSchedule', known, day);
  }

  static getLqResultList(day: string, known?: Rows) {
    return getList('matchResult', known, day);
  }

  static getLqFocusList(known?: Rows) {
    return getList('matchFocus', known, LocalStore.loginAuth?.userId ?? '');
  }

  static getHotLqLeagueList() {
    return ask('/basketball/app-basketball-match-do/leagues', LeagueListEntity);
  }
}
