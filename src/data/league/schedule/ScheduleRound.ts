import { integer, listOf, record, text } from '../../../core/record';
import { LqScheduleMatchEntity } from './LqScheduleMatchEntity';
import type { ScheduledMatch } from './ScheduledMatch';
import { ZqScheduleMatchEntity } from './ZqScheduleMatchEntity';

/** A part of a season's schedule: a round in football, a stage such as 常规赛 in basketball. */
export interface ScheduleRound {
  readonly name: string;
  readonly matches: readonly ScheduledMatch[];
  /** 1 for the round that the schedule opens at. */
  readonly isCurrent: number | null;
  /** The part of its height by which a schedule has been scrolled that opens at it. Without it, just its name has gone. */
  readonly opensAt?: number;
}

export class ZqScheduleRoundEntity
  extends record({ isCurrent: integer, list: listOf(ZqScheduleMatchEntity), matchTime: integer, round: text })
  implements ScheduleRound
{
  get name() {
    return this.round ?? '';
  }

  get matches() {
    return this.list ?? [];
  }
}

export class LqScheduleGroupEntity
  extends record({
    appTeamMatchInfo: listOf(LqScheduleMatchEntity),
    isCurrent: integer,
    kind: integer,
    kindName: text,
    matchLocation: integer,
  })
  implements ScheduleRound
{
  get name() {
    return this.kindName ?? '';
  }

  get matches() {
    return this.appTeamMatchInfo ?? [];
  }

  /** One match before the next ones. */
  get opensAt() {
    return Math.max(0, (this.matchLocation ?? 0) - 2) / (this.matches.length || 1);
  }
}
