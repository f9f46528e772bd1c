import { integer, record, text } from '../../core/record';

/** An odds company; `d` is 1 for the default one. */
export class OddsCompanyEntity extends record({ id: integer, name: text, d: integer }) {}
