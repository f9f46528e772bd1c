import { integer, record, text } from '../core/record';

/** A short league entry. */
export class LeagueItemEntity extends record({ id: integer, logo: text, name: text, num: integer }) {}
