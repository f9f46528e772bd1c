import { integer, listOf, real, record, text } from '../../core/record';

/** A plan whose result is known. */
class Achievement extends record({ planId: integer, status: integer }) {}

/** What the plans of an expert for one sport have brought lately. */
export class ExpertRecordEntity extends record({
  achievement: listOf(Achievement),
  backRatio: text,
  backRatioM: text,
  redKeep: text,
  redKeepHigh: text,
  valueN: text,
  winRatio: text,
  winRatioM: text,
}) {}

/** How many of an expert's last so many plans have hit, in percent as well. */
export class ExpertRateEntity extends record({ hit: real, tag: text, total: integer, win: integer }) {}
