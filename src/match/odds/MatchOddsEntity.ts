import { integer, listOf, record, text, truth } from '../../core/record';
import { OddsValueEntity } from '../../matches/odds/OddsValueEntity';

/** What a company asked for a match at first, and asks now, in one play type. */
export class MatchOddsEntity extends record({
  companyId: integer,
  companyName: text,
  firstData: listOf(OddsValueEntity),
  /** The share of the stakes that is paid out again. */
  firstRate: text,
  lastData: listOf(OddsValueEntity),
  lastRate: text,
  line: text,
  updateTime: text,
}) {}

/** A company that offers a match in a play type. */
export class MatchOddsCompanyEntity extends record({ d: integer, id: integer, line: text, name: text }) {}

/** A change of a company's odds. */
export class MatchOddsDetailEntity extends record({
  /** Whether it was made before the match began. */
  beginFlag: truth,
  /** "封" while no bets were taken. */
  closed: text,
  data: listOf(OddsValueEntity),
  line: text,
  updateTime: text,
}) {}
