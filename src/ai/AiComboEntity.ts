import { integer, listOf, record, text, truth } from '../core/record';
import { AiMatchEntity } from './AiMatchEntity';

/** Matches that a model suggests to combine. */
export class AiComboEntity extends record({
  aiId: integer,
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
}) {}
