import { integer, record, text } from '../../core/record';
import type { Side } from '../detail/DetailSport';

/** A report on a match, written before it begins. Most texts hold one point per line. */
export class MatchIntelligenceEntity extends record({
  /** What the report recommends. */
  confident: text,
  guestAnalysis: text,
  guestFavourable: text,
  guestInjury: text,
  guestNews: text,
  /** The goals that it predicts. */
  guestScore: text,
  guestUnFavourable: text,
  homeAnalysis: text,
  homeFavourable: text,
  homeInjury: text,
  homeNews: text,
  homeScore: text,
  homeUnFavourable: text,
  injuryAnalysis: text,
  matchData: text,
  matchForecast: text,
  matchId: integer,
  source: integer,
  /** How sure it is: 0 to 5. */
  stars: integer,
  title: text,
  /** Why it recommends that. */
  vsInfo: text,
  neutrality: text,
}) {
  /** What speaks for a side, for neither, and against it. An empty line counts as one, too. */
  pointsOn(side: Side) {
    const split = (points: string | null) => (points ? points.split('\n') : []);
    return {
      favourable: split(this[`${side}Favourable`]),
      neutral: split(this.neutrality),
      unfavourable: split(this[`${side}UnFavourable`]),
    };
  }
}

/** The lines of a text, of which some may be empty. */
export const linesOf = (text: string | null) => text?.split(/[\f\r\n\t\v]+/) ?? [];
