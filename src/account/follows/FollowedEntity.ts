import { integer, named, record, text } from '../../core/record';

/** A league or team that the user follows, as their list shows it. */
export interface Followed {
  readonly id: number | null;
  readonly logo: string | null;
  readonly name: string | null;
}

export class FollowedLeagueEntity
  extends record({
    id: named('leagueId', integer),
    logo: named('leagueLogo', text),
    name: named('leagueName', text),
    num: integer,
    sportsId: integer,
  })
  implements Followed {}

export class FocusTeamEntity
  extends record({
    focus: integer,
    id: integer,
    leagueId: integer,
    leagueName: text,
    logo: text,
    name: named('nameChsShort', text),
    type: integer,
  })
  implements Followed {}
