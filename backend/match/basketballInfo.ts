/*
 * Builds the head of a basketball match and the facts that its detail answer shares.
 * basketballFacts takes scores, positions and status from the row of the match lists, so page and
 * list agree, and adds the score at half-time. basketballInfo puts on top the clock and the flags
 * for the tabs. These depend on the level of the league, on coverage and on whether the match has
 * begun.
 */
import { listRow } from '../plans/badges.ts';
import type { Call } from '../world/Call.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { clockAt, pointsOf } from './basketballCourse.ts';
import { basketballAbsences } from './basketballRecords.ts';
import { isCovered } from './coverage.ts';
import { offeredPlays } from './odds.ts';
import { isOnAir } from './videos.ts';

/** How the server numbers the kinds of matches. */
const kinds = { season: 1, playoffs: 2, cup: 5 };

/** Who plays whom, and how it stands, in the words of the lists. */
export function basketballFacts(match: BasketballMatch, call: Call) {
  const { league, part, home, away } = match.fixture;
  const row = listRow(match, call.world, call.now);
  // Half the regular periods: two of four quarters, or one of two halves.
  const firstHalf = match.periods.slice(0, match.regular / 2);
  // The half-time score stays null until the last of these periods has ended. So half can add up
  // all their baskets without looking at the time.
  const hasHalf = match.begun(call.now).length > 0 && match.elapsed(call.now) >= firstHalf.at(-1)!.end;
  const half = (isHome: boolean) =>
    hasHalf ? String(firstHalf.reduce((sum, { baskets }) => sum + pointsOf(baskets, isHome), 0)) : null;
  // The cup is asked for first: a knock-out match of a cup is 5, and only one of a league is 2.
  return {
    homeTeamId: home.id,
    homeTeamName: home.name,
    homeTeamLogo: row.homeLogo,
    homePosition: row.homePosition,
    homeScore: row.homeScore,
    homeHalfScore: half(true),
    awayTeamId: away.id,
    awayTeamName: away.name,
    awayTeamLogo: row.awayLogo,
    awayPosition: row.awayPosition,
    awayScore: row.awayScore,
    awayHalfScore: half(false),
    kind: kinds[league.cup ? 'cup' : part === 'knockOut' ? 'playoffs' : 'season'],
    leagueName: league.name,
    matchPursueScore: row.matchPursueScore,
    matchScore: row.matchScore,
    matchTime: row.matchTime,
    statusId: row.statusId,
    periodCount: row.periodCount,
  };
}

/** The head of a match: how it stands, and which tabs it has. */
export function basketballInfo(match: BasketballMatch, call: Call) {
  const { fixture } = match;
  const { world, now } = call;
  const { planCnt, intelligence } = listRow(match, world, now);
  const isKnown = fixture.league.level !== 'small';
  const period = match.begun(now).at(-1);
  // Small leagues have a live text and a line-up only if the text covers them; others have both
  // once the match has begun.
  const isTold = match.begun(now).length > 0 && (isKnown || isCovered(fixture, 'text'));
  // In a pause the time has passed the end of the last period, and without the limit the clock
  // would fall below zero; with it, it shows 00:00. Halfway through a quarter of 12 minutes it
  // shows 06:00.
  return {
    ...basketballFacts(match, call),
    leagueId: String(fixture.league.id),
    remainingTime: period && match.isPlaying(now) ? clockAt(period, Math.min(period.end, match.elapsed(now))) : null,
    planCnt,
    video: isOnAir(match, call) ? 1 : 0,
    live: isTold,
    injure: isKnown && ([0, 1] as const).some(side => basketballAbsences(match, side, now).length > 0),
    lineup: isTold,
    data: isKnown,
    plan: Boolean(planCnt),
    info: intelligence === 1,
    odds: offeredPlays(fixture) > 0,
  };
}
