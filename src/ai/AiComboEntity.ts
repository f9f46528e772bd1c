import { integer, listOf, named, record, text, truth } from '../core/record';
import { AiMatchEntity } from './AiMatchEntity';

/** Matches that a model suggests to combine. */
export class AiComboEntity extends record({
  id: named('aiId', integer),
  price: text,
  priceId: integer,
  finishTime: text,
  /** Null or 0 until it is settled; then 2 for one hit of two, and 3 for all. */
  hit: integer,
  isOpen: integer,
  level: integer,
  levelCont: text,
  levelStr: text,
  matchList: listOf(AiMatchEntity),
  profit: text,
  title: text,
  update: truth,
}) {
  get picks(): readonly AiMatchEntity[] {
    return this.matchList ?? [];
  }

  /** Whether it is known how it has ended. Then everybody may read it. */
  get isSettled() {
    return !!this.hit;
  }
}

/** What a model sells piece by piece. */
export type AiPiece = AiMatchEntity | AiComboEntity;
