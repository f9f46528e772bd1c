import { integer, listOf, record, text } from '../../core/record';

/** How often a model has been right in a league, in the server's words. */
export class AiHitRateEntity extends record({ hit: text, id: integer, mn: text, name: text }) {}

/** A line of a model's record. */
export class AiInfoGroupEntity extends record({
  name: text,
  list: listOf(text),
  /** Where a tap leads: a jump, or the rates by league. */
  path: text,
}) {}
