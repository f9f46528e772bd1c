import { integer, record, text } from '../core/record';

/** What a ranking can be limited to, such as a number of days or a league. */
export class RankOptionEntity extends record({ id: integer, name: text, sort: integer, status: integer }) {}
