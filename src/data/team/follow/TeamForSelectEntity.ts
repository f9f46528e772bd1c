import { FocusTeamEntity } from '../../../account/follows/FollowedEntity';
import { integer, listOf, record, text } from '../../../core/record';

/** A league with the teams that may be followed. */
export class TeamForSelectEntity extends record({
  focusCnt: integer,
  leagueId: integer,
  leagueName: text,
  teamList: listOf(FocusTeamEntity),
}) {}
