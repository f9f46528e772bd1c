import { formatedString } from '../core/DateFormatUtils';
import { toChn } from '../core/text';
import type { PlanFormItemEntity } from './PlanFormIssueEntity';
import type { PlanMatchBriesEntity } from './PlanMatchBriesEntity';

/** A recommended option, and whether it has come true. */
export interface Pick {
  text: string;
  hit: boolean;
}

/** A stage in the table of an issue. */
export interface PlanFormLine {
  /** Its number in Chinese. */
  stage: string;
  matches: readonly {
    date: string;
    /** With a blank after it, or empty. */
    lotteryNo: string;
    /** Both, in the order in which they are named. */
    teams: readonly string[];
    picks: readonly Pick[];
  }[];
}

/** The table of an issue: a line for each of its stages, the first one first. */
export class PlanFormViewModel {
  readonly lines: readonly PlanFormLine[];

  constructor(items: readonly PlanFormItemEntity[]) {
    this.lines = items
      .toSorted((a, b) => (a.stage ?? 0) - (b.stage ?? 0))
      .map(item => ({
        stage: toChn(item.stage),
        matches: (item.matchBries ?? []).map(match => ({
          date: match.matchTimeDate ? formatedString(match.matchTimeDate, 'MM-dd') : '',
          lotteryNo: match.jcMatchNo ? `${match.jcMatchNo} ` : '',
          teams: match.sides(match.sportsId !== 1).map(({ name }) => name ?? ''),
          picks: picksOf(item, match),
        })),
      }));
  }
}

const picksOf = ({ itemShow }: PlanFormItemEntity, { matchId }: PlanMatchBriesEntity): Pick[] =>
  (itemShow ?? [])
    .filter(play => play.matchId === matchId)
    .flatMap(play => play.blocks.flatMap(({ list }) => list ?? []))
    .filter(({ s }) => (s ?? 0) > 0)
    .map(({ n, r }) => ({ text: n ?? '', hit: r === 1 }));
