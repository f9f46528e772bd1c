import { LeagueListEntity } from '../../entity/match/LeagueEntity';
import { ApiClient } from '../http/ApiClient';

/** Basketball matches. */
export class LqMatchApi {
  static async getHotLqLeagueList() {
    return (await ApiClient.post('/basketball/app-basketball-match-do/leagues')).record(LeagueListEntity);
  }
}
