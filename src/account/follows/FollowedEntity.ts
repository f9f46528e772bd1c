import { integer, record, text } from '../../core/record';

/** A league or team that the user follows, as their list shows it. */
export interface Followed {
  readonly id: number | null;
  readonly logo: string | null;
  readonly name: string | null;
}

export class FollowedLeagueEntity
  extends record({ leagueId: integer, leagueLogo: text, leagueName: text, num: integer, sportsId: integer })
  implements Followed
{
  get id() {
    return this.leagueId;
  }
  get logo() {
    return this.leagueLogo;
  }
  get name() {
    return this.leagueName;
  }
}

export class FocusTeamEntity
  extends record({
    focus: integer,
    id: integer,
    leagueId: integer,
    leagueName: text,
    logo: text,
    nameChsShort: text,
    type: integer,
  })
  implements Followed
{
  get name() {
    return this.nameChsShort;
  }
}
