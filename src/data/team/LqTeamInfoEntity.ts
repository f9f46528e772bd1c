import { integer, listOf, named, record, text } from '../../core/record';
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
    form: named('matchResult', text),
    nameEn: named('nameEnShort', text),
    name: named('nameZhShort', text),
    /** 1 for the team of a nation. */
    national: integer,
    rank: text,
    sourceTeamId: integer,
    totalWorth: text,
    venueName: text,
    rankedIn: named('rankLeague', text),
    rankName: text,
    isFocus: integer,
  })
  implements TeamProfile
{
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
