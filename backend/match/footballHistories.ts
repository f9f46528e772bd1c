/*
 * Gathers what is known of both teams around one match: their past meetings, each team's earlier
 * matches and its coming ones. Past matches all pass through one writer, which reads the score
 * from the match's row, then judges it from the side of the team whose list is being filled.
 * Coming matches have no result to judge, so they carry names, a time and a distance in days.
 */
import type { Call } from '../world/Call.ts';
import { dayOf } from '../world/calendar.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { comingMatches, pastMatches, pastMeetings } from './histories.ts';
import type { Team } from './leagues.ts';
import type { Match } from './Match.ts';
import { leadingOdds } from './oddsHistory.ts';

const lost = 0;
const level = 1;
const won = 3;

/** How the server numbers the outcome of a difference, seen from one side. */
const outcomeOf = (difference: number) => (difference > 0 ? won : difference < 0 ? lost : level);

/** A past match, with its outcomes for one of its teams. */
function writePast(match: Match, team: Team, now: number) {
  const { id, league, home, away } = match.fixture;
  const row = match.row(now);
  // Number turns a missing score into 0, so such a match counts as level.
  const [homeScore, guestScore] = [Number(row.homeScore90), Number(row.guestScore90)];
  const lead = homeScore - guestScore;
  const seen = team === home ? 1 : -1;
  // Any of the three can be missing; its fields below are then null.
  const [result, handicap, goals] = [1001, 1006, 1007].map(code => leadingOdds(match, code));
  // The line is added to the home lead before the sign turns. At 2-1 with a line of -1.5, the home
  // team gets -0.5, so 0, and the away team 0.5, so 3.
  const handicapWon = handicap ? outcomeOf((lead + handicap.line) * seen) : null;
  const goalsWon = goals ? outcomeOf(homeScore + guestScore - goals.line) : null;
  // The field win is seen from the given team, but odds1Win and odds2Win from the home side: an
  // away team that won 0-1 has 3 in the first and 0 in the others.
  return {
    id,
    matchId: id,
    leagueId: league.id,
    leagueName: league.name,
    matchTime: row.matchTime,
    homeId: home.id,
    homeName: home.name,
    homeScore,
    homeHalfScore: row.homeScoreHalf,
    homeRed: row.homeRed,
    homeCorner: row.homeCorner,
    guestId: away.id,
    guestName: away.name,
    guestScore,
    guestHalfScore: row.guestScoreHalf,
    guestRed: row.guestRed,
    guestCorner: row.guestCorner,
    win: outcomeOf(lead * seen),
    ah1: handicap?.line.toString() ?? null,
    ah1Win: handicapWon,
    ah2: handicap?.line.toString() ?? null,
    ah2Win: handicapWon,
    odds1W: result?.first.s ?? null,
    odds1D: result?.first.p ?? null,
    odds1L: result?.first.f ?? null,
    odds1Win: result ? outcomeOf(lead) : null,
    odds2W: result?.last.s ?? null,
    odds2D: result?.last.p ?? null,
    odds2L: result?.last.f ?? null,
    odds2Win: result ? outcomeOf(lead) : null,
    sb1: goals?.line.toString() ?? null,
    sb1Win: goalsWon,
    sb2: goals?.line.toString() ?? null,
    sb2Win: goalsWon,
  };
}

/** The past meetings of both teams, and the last and next matches of each: all as they were known when it began. */
export function footballHistories({ fixture }: FootballMatch, { world: { football }, now }: Call) {
  const { id, kickOff, league, home, away } = fixture;
  // Once the match has begun, this bound stands still, so later matches don't slip into the past
  // lists.
  const before = Math.min(now, kickOff);
  const past = (team: Team) => pastMatches(football, team, before).map(match => writePast(match, team, now));
  // Days count from the day of this match, not from today.
  const coming = (team: Team) =>
    comingMatches(football, team, kickOff, now).map(match => ({
      id: match.fixture.id,
      matchId: match.fixture.id,
      leagueId: match.fixture.league.id,
      leagueName: match.fixture.league.name,
      matchTime: match.row(now).matchTime,
      homeId: match.fixture.home.id,
      homeName: match.fixture.home.name,
      guestId: match.fixture.away.id,
      guestName: match.fixture.away.name,
      days: String(dayOf(match.fixture.kickOff) - dayOf(kickOff)),
    }));
  return {
    matchId: id,
    homeId: home.id,
    guestId: away.id,
    leagueId: league.id,
    vsList: pastMeetings(football, home, away, before).map(match => writePast(match, home, now)),
    homeVsList: past(home),
    guestVsList: past(away),
    homeMatchList: coming(home),
    guestMatchList: coming(away),
  };
}
