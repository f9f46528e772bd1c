import { integer, listOf, record, text } from '../../core/record';
import { factsOf, type TeamProfile } from './TeamProfile';

export class LqTeamHonorEntity extends record({
  leagueId: text,
  leagueName: text,
  season: listOf(text),
  size: integer,
}) {}

/** What is known of a basketball team. */
export class LqTeamInfoEntity
  extends record({
    coachName: text,
    conferenceName: text,
    country: text,
    honorView: listOf(LqTeamHonorEntity),
    leagueId: integer,
    logo: text,
    matchResult: text,
    nameEnShort: text,
    nameZhShort: text,
    /** 1 for the team of a nation. */
    national: integer,
    rank: text,
    sourceTeamId: integer,
    totalWorth: text,
    venueName: text,
    rankLeague: text,
    rankName: text,
    isFocus: integer,
  })
  implements TeamProfile
{
  get name() {
    return this.nameZhShort;
  }

  get nameEn() {
    return this.nameEnShort;
  }

  get rankedIn() {
    return this.rankLeague;
  }

  get form() {
    return this.matchResult;
  }

  get facts() {
    return factsOf({
      所在地区: this.country,
      球队主场: this.venueName,
      主教练: this.coachName,
      赛区: this.conferenceName,
    });
  }

  get honours() {
    return this.honorView?.length ? this.honorView : null;
  }

  get introduce() {
    return null;
  }

  get isEmpty() {
    return !this.facts.length && !this.honorView;
  }
}
