import type { Call } from '../world/Call.ts';
import { dayOf, writeTime } from '../world/calendar.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { basketballScore, regularPeriods } from './basketballScore.ts';
import { comingMatches, pastMatches, pastMeetings } from './histories.ts';
import type { Team } from './leagues.ts';
import type { Match } from './Match.ts';
import { leadingOdds } from './oddsHistory.ts';
import { logoOf } from './sharedFields.ts';

type Outcome = readonly [code: number, word: string];

/** How the server numbers who wins with a head start, and whether more or less than a line is scored. */
const handicapOutcomes: readonly Outcome[] = [
  [12, '输'],
  [13, '走'],
  [11, '赢'],
];
const totalOutcomes: readonly Outcome[] = [
  [2, '小'],
  [3, '走'],
  [1, '大'],
];

const writeTeams = ({ fixture: { id, league, home, away } }: Match) => ({
  matchVtlId: id,
  leagueName: league.name,
  leagueVtlId: league.id,
  homeVtlId: home.id,
  homeName: home.name,
  awayVtlId: away.id,
  awayName: away.name,
});

/** A past match, with its outcomes for one of its teams. */
function writePast(match: Match, team: Team, now: number) {
  const { fixture } = match;
  // The whole row would take long: it also says how the teams stood.
  const [homeScore, awayScore] = match.score(now);
  const firstHalf = basketballScore(fixture).slice(0, regularPeriods(fixture) / 2);
  const half = (side: 0 | 1) => String(firstHalf.reduce((sum, points) => sum + points[side], 0));
  const seen = team === fixture.home ? 1 : -1;
  const [handicap, total] = [leadingOdds(match, 2002), leadingOdds(match, 2003)];
  const [ypStatus, ypStatusCn] = handicap
    ? handicapOutcomes[1 + Math.sign((homeScore - awayScore + handicap.line) * seen)]!
    : [null, null];
  const [dxStatus, dxStatusCn] = total
    ? totalOutcomes[1 + Math.sign(homeScore + awayScore - total.line)]!
    : [null, null];
  return {
    ...writeTeams(match),
    matchTime: writeTime(fixture.kickOff),
    homeScore: String(homeScore),
    homeHalfScore: half(0),
    awayScore: String(awayScore),
    awayHalfScore: half(1),
    homeWin: (homeScore - awayScore) * seen > 0 ? 1 : 0,
    ypLine: handicap?.line.toString() ?? null,
    ypStatus,
    ypStatusCn,
    dxLine: total?.line.toString() ?? null,
    dxStatus,
    dxStatusCn,
  };
}

/** The past meetings of both teams, and the last and next matches of each: all as they were known when it began. */
export function basketballHistories({ fixture }: BasketballMatch, { world: { basketball }, now }: Call) {
  const { id, kickOff, league, home, away } = fixture;
  const before = Math.min(now, kickOff);
  const past = (team: Team) => pastMatches(basketball, team, before).map(match => writePast(match, team, now));
  const coming = (team: Team) =>
    comingMatches(basketball, team, kickOff, now).map(match => ({
      ...writeTeams(match),
      matchTime: writeTime(match.fixture.kickOff),
      offsetDay: String(dayOf(match.fixture.kickOff) - dayOf(kickOff)),
    }));
  return {
    currentMatchInfo: {
      vtlMatchId: id,
      leagueName: league.name,
      leagueVtlId: league.id,
      homeName: home.name,
      homeLogo: logoOf(home),
      homeVtlTeamId: home.id,
      awayName: away.name,
      awayLogo: logoOf(away),
      awayVtlTeamId: away.id,
    },
    vsHistory: pastMeetings(basketball, home, away, before).map(match => writePast(match, home, now)),
    homeHistory: past(home),
    awayHistory: past(away),
    homeFuture: coming(home),
    awayFuture: coming(away),
  };
}
