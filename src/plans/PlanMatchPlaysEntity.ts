import { integer, listOf, type Reader, record, text } from '../core/record';

/** An option of a play: what it is called and pays, whether it is picked, and whether it came true. */
class PlanPlayOption extends record({ i: text, n: text, o: text, p: text, r: integer, s: integer }) {}

/** The options of a play, or of one of its lines. */
export class PlanPlayEntity extends record({
  line: text,
  list: listOf(PlanPlayOption),
  status: integer,
  used: integer,
}) {}

const lines: Reader<PlanPlayEntity[] | null> = (value, key) =>
  Array.isArray(value) ? listOf(PlanPlayEntity)(value, key) : null;

/** The field in which each play stands. Scores (1003) are shown nowhere. */
const fields = {
  1001: 'spf',
  1002: 'rqSpf',
  1004: 'jqs',
  1005: 'bqc',
  1006: 'yp',
  1007: 'dx',
  1008: 'sp',
  2001: 'lqSf',
  2002: 'lqRqSf',
  2003: 'lqDx',
} as const;

export type PlayCode = keyof typeof fields;

/** The picks of a play in a match. */
export class PlanMatchPlaysEntity extends record({
  bf: PlanPlayEntity,
  bqc: PlanPlayEntity,
  dx: lines,
  jqs: PlanPlayEntity,
  matchId: integer,
  playType: integer,
  playTypeName: text,
  rqSpf: lines,
  spf: PlanPlayEntity,
  status: integer,
  yp: lines,
  sp: lines,
  lqDx: lines,
  lqRqSf: lines,
  lqSf: PlanPlayEntity,
}) {
  /** The play, if it is one that is shown. */
  get code() {
    return Object.hasOwn(fields, this.playType ?? '') ? (this.playType as PlayCode) : null;
  }

  /** One block, or one for each line of the play. */
  get blocks(): readonly PlanPlayEntity[] {
    const blocks = this.code && this[fields[this.code]];
    return blocks ? [blocks].flat() : [];
  }
}
