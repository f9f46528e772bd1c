import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { MatchInfoEntity } from './MatchInfoEntity';

/** What the page of a football match asks for. Its data count whatever the code of a reply. */
export class ZqDetailApi {
  static getZqMatchInfo(matchId: number, how?: How) {
    return ask('/match/app-match-do/info', MatchInfoEntity, matchId, { ...how, anyCode: true });
  }
}
