/*
 * Sets two teams side by side as they stood at the kick-off, or stand now if that is still to
 * come. standingOf reads the league tables for rank, record and streak, while averagesOf sums the
 * box scores of up to ten past matches. The standings are made first, as the averages take their
 * points from them. A team without a league season has no standing, and its points then come from
 * the past matches too.
 */
import type { Call } from '../world/Call.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { boxScore, type Line, totalsOf } from './basketballBox.ts';
import { pastMatches } from './histories.ts';
import type { Team } from './leagues.ts';
import { logoOf } from './sharedFields.ts';
import type { Standing } from './Table.ts';
import type { Tally, Venue } from './Tallies.ts';

/**
 * One decimal and no percent sign: 3 of 8 gives 37.5. Without attempts it is a plain 0 instead of
 * NaN.
 */
const percent = (share: number, of: number) => (of ? ((share / of) * 100).toFixed(1) : '0');

/** How many matches a team lies behind the first. */
export const gamesBehind = ({ won, lost }: Standing, leader: Standing) =>
  String((leader.won - won + lost - leader.lost) / 2);

/** How many matches a team has won in a row, or lost, which is below 0. */
export function streakOf({ form }: Standing) {
  // Looks for the first outcome that differs from the one at the front: lost, lost, won gives 2
  // and so -2. If none differs, the whole form is the streak; an empty form gives 0, which
  // recentRecord turns into null.
  const end = form.findIndex(outcome => outcome !== form[0]);
  return (end < 0 ? form.length : end) * (form[0] === 'lost' ? -1 : 1);
}

/** The standing of both teams and what they reach in a match on average, as it was when the match began. */
export function basketballComparison({ fixture }: BasketballMatch, { world: { basketball }, now }: Call) {
  const { kickOff, home, away } = fixture;
  // Stops at the kick-off, so that the result of this match doesn't slip into its own comparison.
  const time = Math.min(now, kickOff);

  /** Nations play in no league. */
  const standingOf = (team: Team) => {
    const season = basketball.seasonsOf(team, time).find(({ league }) => !league.cup);
    if (!season) return null;
    const at = (venue: Venue) => {
      // A season may have several tables. The leader is the first of the team's own table, so
      // gameBack is counted within that one.
      const table = season.tables.at(time, venue).find(table => table.standingOf(team))!;
      return { standing: table.standingOf(team)!, leader: table.rows[0]! };
    };
    const { standing, leader } = at('all');
    const { played, won, lost, scored, conceded, form } = standing;
    const wonRate = (tally: Tally) => percent(tally.won, tally.played);
    const streak = streakOf(standing);
    // Before a team's first match played is 0; dividing by 1 instead gives averages of 0.0.
    return {
      currentStanding: String(standing.rank),
      teamName: team.name,
      teamLogo: logoOf(team),
      record: `${won}胜${lost}负`,
      wonRate: wonRate(standing),
      gameBack: gamesBehind(standing, leader),
      recentRecord: streak ? `${Math.abs(streak)}连${streak > 0 ? '胜' : '败'}` : null,
      avgScore: (scored / (played || 1)).toFixed(1),
      pointsLostAvg: (conceded / (played || 1)).toFixed(1),
      tenRecord: percent(form.filter(outcome => outcome === 'won').length, form.length),
      homeRecord: wonRate(at('home').standing),
      awayRecord: wonRate(at('away').standing),
    };
  };

  /** Of the last ten matches, but for the points: those of the season stand beside them. */
  const averagesOf = (team: Team, standing: ReturnType<typeof standingOf>) => {
    // A team may have been host or guest in each past match, so its side is looked up anew for the
    // box score.
    const lines = pastMatches(basketball, team, time, 10).map(match =>
      totalsOf(boxScore(match as BasketballMatch, match.fixture.home === team ? 1 : 0, now)),
    );
    const sum = (name: keyof Line) => lines.reduce((total, line) => total + line[name], 0);
    const average = (name: keyof Line) => (sum(name) / (lines.length || 1)).toFixed(1);
    // Field goals include the threes, so these are taken off: 80 attempts with 30 threes leave 50
    // for two points.
    const twoPoints = sum('fieldGoalsTotal') - sum('threePointsTotal');
    // threePointsTotal, twoPointsTotal and fieldGoalsScored are shares in percent here, while
    // freeThrowsTotal is the number of free throws scored per match.
    return {
      leagueVtlId: fixture.league.id,
      teamVtlId: team.id,
      points: standing?.avgScore ?? average('points'),
      rebounds: average('rebounds'),
      assists: average('assists'),
      blocks: average('blocks'),
      turnovers: average('turnovers'),
      steals: average('steals'),
      threePointsTotal: percent(sum('threePointsScored'), sum('threePointsTotal')),
      twoPointsTotal: percent(sum('fieldGoalsScored') - sum('threePointsScored'), twoPoints),
      freeThrowsTotal: average('freeThrowsScored'),
      fieldGoalsScored: percent(sum('fieldGoalsScored'), sum('fieldGoalsTotal')),
    };
  };

  const [homeInfo, awayInfo] = [standingOf(home), standingOf(away)];
  return {
    appTeamSimple: { homeInfo, awayInfo },
    appBbMatchAvgData: { home: averagesOf(home, homeInfo), away: averagesOf(away, awayInfo) },
  };
}
