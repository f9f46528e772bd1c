import { integer, listOf, record, text } from '../core/record';

/** A choice in the menu of plans. */
export class Filter extends record({ cnt: integer, name: text, type: text }) {}

/** The menu by which lists of plans are filtered. */
export class PlanSearchParamsEntity extends record({
  kind: listOf(Filter),
  league: listOf(Filter),
  playType: listOf(Filter),
  total: integer,
}) {}
