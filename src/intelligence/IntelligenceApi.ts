import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ask } from '../server/ask';
import { SecretInfoEntity } from './SecretInfoEntity';

/** What is reported from overseas about matches. */
export class IntelligenceApi {
  /** The reports on one match. */
  static getSecretInfo(matchId: number, sportsId: 1 | 2, how?: How) {
    return ask('/info/app-reveal/revealMatch', rowsOf(SecretInfoEntity), { matchId, sportsId }, how);
  }
}
