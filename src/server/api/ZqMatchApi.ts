import { LeagueListEntity } from '../../entity/match/LeagueEntity';
import { ZqListEntity } from '../../entity/match/ZqListEntity';
import { ApiClient } from '../http/ApiClient';

type Rows = readonly ZqListEntity[];

/** Football matches. The list calls take the rows that are known already and keep those that have not changed. */
export class ZqMatchApi {
  static async getZqAllList(known?: Rows) {
    return (await ApiClient.post('/match/app-fb-do/matchAll')).list(ZqListEntity, known);
  }

  static async getZqMatchBeginList(known?: Rows) {
    return (await ApiClient.post('/match/app-fb-do/matchIng')).list(ZqListEntity, known);
  }

  static async getZqHotLeague() {
    return (await ApiClient.post('/data/app-do/leagues')).record(LeagueListEntity);
  }
}
