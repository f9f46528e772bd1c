import { readTimeOrNull } from '../core/DateFormatUtils';
import { integer, record, text } from '../core/record';

interface NamedTeam {
  name: string | null;
  ranking: string | null;
  score: number | null;
}

/** A match that a plan is about. */
export class PlanMatchBriesEntity extends record({
  guestId: integer,
  guestLogo: text,
  guestName: text,
  guestRanking: text,
  guestScore: integer,
  guestScore90: integer,
  guestScoreHalf: integer,
  homeId: integer,
  homeLogo: text,
  homeName: text,
  homeRanking: text,
  homeScore: integer,
  homeScore90: integer,
  homeScoreHalf: integer,
  leagueId: integer,
  leagueName: text,
  locationCn: text,
  matchId: integer,
  matchTime: text,
  rounds: text,
  sportsId: integer,
  status: integer,
  weatherCn: text,
  jcMatchNo: text,
}) {
  get matchTimeDate() {
    return readTimeOrNull(this.matchTime);
  }

  /** Whether the kick-off is at least a second ago. */
  get isMatchStart() {
    const date = this.matchTimeDate;
    return date !== null && date.getTime() <= Date.now() - 1000;
  }

  /** Both teams in the order in which they are named, with the scores that count: in football those after 90 minutes. */
  sides(isBasketball: boolean): readonly [NamedTeam, NamedTeam] {
    const home = { name: this.homeName, ranking: this.homeRanking };
    const guest = { name: this.guestName, ranking: this.guestRanking };
    return isBasketball
      ? [
          { ...guest, score: this.guestScore },
          { ...home, score: this.homeScore },
        ]
      : [
          { ...home, score: this.homeScore90 },
          { ...guest, score: this.guestScore90 },
        ];
  }
}
