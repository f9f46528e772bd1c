/*
 * Combines the row that the lists show with scores and times read from the match itself, so that
 * the head of a match agrees with its entry in the lists. The scores that the row may lack stay
 * null, and the flags for the tabs come from the row, the league's level, the coverage and the
 * absences known by now.
 */
import { hasPieces } from '../ai/matchPieces.ts';
import { listRow } from '../plans/badges.ts';
import type { Call } from '../world/Call.ts';
import { isCovered } from './coverage.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { absencesOf } from './footballSheet.ts';
import { logoOf } from './sharedFields.ts';
import { isOnAir } from './videos.ts';

/** Scores travel as texts. */
const write = (score: unknown) => (score == null ? null : String(score));

/** The goals of extra time alone. */
const extra = (all: unknown, regular: number) => (all == null ? null : String(Number(all) - regular));

/** The head of a match: how it stands, and which tabs it has. It says what the lists say. */
export function footballInfo(match: FootballMatch, call: Call) {
  const { world, now } = call;
  const { id, league, home, away } = match.fixture;
  const row = listRow(match, world, now);
  // A match without length keeps null scores even after its kick-off, instead of showing 0-0.
  const hasBegun = match.hasBegun(now) && match.length > 0;
  const [homeScore, awayScore] = match.score(now);
  // Just before the second period ends, the score holds the goals of regular time alone. They are
  // taken off the row's extra time figures, which include them: 1 here and 2 in the row give "1".
  // Where the row has null, nothing is subtracted.
  const [homeRegular, awayRegular] = match.score(match.fixture.kickOff + match.course.periods[1]!.end - 1);
  // Until the lineups are out, the tabs tell of the match before.
  const hasPlayers = league.level !== 'small' || isCovered(match.fixture, 'lineup');
  // The injure flag needs an absence on either side that is already known at this moment; one that
  // becomes known later does not count yet.
  return {
    matchId: id,
    homeScore: hasBegun ? String(homeScore) : null,
    awayScore: hasBegun ? String(awayScore) : null,
    homeHalfScore: write(row.homeScoreHalf),
    awayHalfScore: write(row.guestScoreHalf),
    homeScoreOt: extra(row.homeScoreOt, homeRegular),
    awayScoreOt: extra(row.guestScoreOt, awayRegular),
    homeScorePk: write(row.homeScorePk),
    awayScorePk: write(row.guestScorePk),
    runningTime: match.runningTime(now),
    planCnt: row.planCnt,
    neutrality: row.neutrality,
    locationCn: row.locationCn,
    live: true,
    lineup: hasPlayers,
    injure: hasPlayers && ([1, 0] as const).some(side => absencesOf(match, side, now).length > 0),
    data: league.level !== 'small',
    plan: Boolean(row.planCnt),
    ai: hasPieces(world, match),
    info: row.intelligence === 1,
    odds: true,
    baseInfo: {
      id,
      homeId: home.id,
      homeName: home.name,
      homeNameAll: home.name,
      homeLogo: row.homeLogo,
      homeRanking: row.homeRanking,
      guestId: away.id,
      guestName: away.name,
      guestNameAll: away.name,
      guestLogo: logoOf(away),
      guestRanking: row.guestRanking,
      leagueId: league.id,
      nameChs: league.fullName ?? league.name,
      nameChsShort: league.name,
      matchTime: row.matchTime,
      status: Number(row.status),
      statusName: match.statusName(now),
      video: isOnAir(match, call) ? 1 : 0,
      jcMatchNo: row.jcMatchNo,
      dcMatchNo: row.dcMatchNo,
      sfcMatchNo: row.sfcMatchNo,
    },
  };
}
