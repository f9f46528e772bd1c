import { integer, listOf, named, record, text, truth } from '../core/record';
import { AiPlayBeanEntity } from './AiPlayBeanEntity';

/** An outcome that a model suggests. */
export class AiOptionEntity extends record({ hit: truth, name: text, odds: text, option: text }) {}

class PlanCount extends record({ playBeans: listOf(AiPlayBeanEntity) }) {}

/** What a model says about a match. */
export class AiMatchEntity extends record({
  id: named('aiMatchId', integer),
  /** Of its own price; 0 or none when it is only sold with its model. */
  priceId: integer,
  price: text,
  aiIndex: text,
  aiIndexName: text,
  aiOption: listOf(AiOptionEntity),
  /** How many experts have published a plan for the match. */
  planTotal: integer,
  planCnt: PlanCount,
  aiResult: text,
  content: text,
  guestId: integer,
  guestLogo: text,
  guestName: text,
  guestRanking: text,
  guestScore90: integer,
  homeId: integer,
  homeLogo: text,
  homeName: text,
  homeRanking: text,
  homeScore90: integer,
  /** 1 when the user may read it. */
  isOpen: integer,
  leagueId: integer,
  leagueName: text,
  level: integer,
  matchId: integer,
  matchNo: text,
  dcMatchNo: text,
  jcMatchNo: text,
  sfcMatchNo: text,
  matchTime: text,
  status: integer,
}) {
  /** The matches that it is about. */
  get picks(): readonly AiMatchEntity[] {
    return [this];
  }
}
