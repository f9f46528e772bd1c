import { integer, record, text } from '../../core/record';

const league = {
  /** How much the expert has written about it. */
  content: text,
  hitRatio: text,
  leagueId: integer,
  leagueName: text,
  leagueLogo: text,
  /** 1 soccer, 2 basketball. */
  sportsId: integer,
};

/** How an expert has done in a league. */
export class ExpertLeagueEntity extends record(league) {}

/** The same with the expert's name, as the page of their plans in the league is opened with it. */
export class ExpertLeagueItemEntity extends record({ expertId: text, expertName: text, ...league }) {
  static from(
    expert: { expertId: string | null; userName: string | null } | null,
    { content, hitRatio, leagueId, leagueName, leagueLogo, sportsId }: ExpertLeagueEntity,
  ) {
    return new ExpertLeagueItemEntity({
      expertId: expert?.expertId ?? null,
      expertName: expert?.userName ?? null,
      content,
      hitRatio,
      leagueId,
      leagueName,
      leagueLogo,
      sportsId,
    });
  }
}
