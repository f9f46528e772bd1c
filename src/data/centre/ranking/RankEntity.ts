import { integer, named, real, record, text } from '../../../core/record';

/** A place in a ranking, whichever sport it comes from. */
export interface Rank {
  readonly rank: number | null;
  readonly logo: string | null;
  readonly nameChs: string | null;
  /** How many places have been gained; below 0, lost. */
  readonly rankChange: number | null;
  readonly score: number | null;
  /** By which the page of the team opens. */
  readonly teamVtlId: number | null;
}

export class ZqRankEntity
  extends record({
    areaCn: text,
    areaEn: text,
    logo: text,
    nameChs: text,
    nameEn: text,
    rank: integer,
    rankChange: integer,
    rankMonth: text,
    score: integer,
    scoreChange: integer,
    teamId: integer,
    teamVtlId: integer,
    type: integer,
  })
  implements Rank {}

export class LqRankEntity
  extends record({
    logo: text,
    score: named('points', (value, key) => Math.trunc(real(value, key))),
    rankChange: named('positionChanged', integer),
    teamVtlId: named('vtlTeamId', integer),
    rank: named('ranking', integer),
    regionId: integer,
    nameChs: named('teamName', text),
  })
  implements Rank {}

/** A month with a ranking, such as "2024-06". */
export class ZqRankMonthEntity extends record({ rankMonth: text }) {}

export class LqRankMonthEntity extends record({ rankMonth: named('month', text) }) {}
