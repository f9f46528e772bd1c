import type { Absence } from './absences.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { boxScore, leaderIn, totalsOf } from './basketballBox.ts';
import { pointsOf } from './basketballCourse.ts';
import { scoreBoard } from './basketballRow.ts';
import { basketballStatistics, leadByMinute } from './basketballStatistics.ts';
import { basketballText, periodName } from './basketballText.ts';
import { isCovered } from './coverage.ts';
import type { Side } from './Match.ts';

/** How the server numbers the sides. */
const teamTypes = [2, 1] as const;

/** An injury is 1, a ban 2; others bear no mark. */
const absenceTypes: Record<Absence['kind'], number> = { injured: 1, suspended: 2, other: 4 };

/** Who played in most small leagues, nobody tells. */
const isTold = (match: BasketballMatch, now: number) =>
  match.begun(now).length > 0 && isCovered(match.fixture, 'lineup');

/** The box score of a side. Of a player who is on court, and of a starter, the mark is 0. */
export const basketballLines = (match: BasketballMatch, isHome: Side, now: number) =>
  (isTold(match, now) ? boxScore(match, isHome, now) : []).map(
    ({ player, isStarter, isOnCourt, minutes, plusMinus, ...line }) => ({
      ...line,
      playerId: player.id,
      playerName: player.name,
      shirtNumber: player.profile.number,
      teamType: teamTypes[isHome],
      first: isStarter ? 0 : 1,
      played: isOnCourt ? 0 : 1,
      minutesPlayed: String(minutes),
      bpm: plusMinus > 0 ? `+${plusMinus}` : String(plusMinus),
    }),
  );

/** Who leads a side in points, rebounds and assists. */
export function basketballLeaders(match: BasketballMatch, isHome: Side, now: number) {
  if (!isTold(match, now)) return null;
  const rows = boxScore(match, isHome, now);
  const lead = (name: 'points' | 'rebounds' | 'assists') => {
    const { player, points, rebounds, assists } = leaderIn(rows, name);
    return {
      playerId: player.id,
      playerName: player.name,
      logo: player.profile.photo,
      shirtNumber: player.profile.number,
      teamType: teamTypes[isHome],
      points,
      rebounds,
      assists,
    };
  };
  return { points: lead('points'), rebounds: lead('rebounds'), assists: lead('assists') };
}

export const basketballAbsences = (match: BasketballMatch, isHome: Side, now: number) =>
  match.lineups[isHome].absent
    .filter(({ since }) => since <= now)
    .map(({ player, kind, reason }) => ({
      playerId: player.id,
      playerName: player.name,
      position: player.position,
      shirtNumber: String(player.profile.number),
      teamType: teamTypes[isHome],
      type: absenceTypes[kind],
      reason,
    }));

/** What the score board, the text live, the trend and the statistics show of a match. */
export function tellBasketball(match: BasketballMatch, now: number) {
  const begun = match.begun(now);
  const points = (isHome: boolean) =>
    begun.map(({ baskets }, period) => ({
      // The score board has room for "一" only.
      name: periodName(match.fixture, period).replace(/^第(.)节$/, '$1'),
      count: String(pointsOf(baskets, isHome, match.elapsed(now))),
    }));
  const trend = leadByMinute(match, now);
  return {
    appMatchScore: begun.length
      ? Object.assign(scoreBoard(match, now, 'away'), scoreBoard(match, now, 'home'), {
          homeArray: points(true),
          awayArray: points(false),
        })
      : {},
    appMatchTeams: isTold(match, now)
      ? ([1, 0] as const).map(isHome => ({ ...totalsOf(boxScore(match, isHome, now)), teamType: teamTypes[isHome] }))
      : [],
    appMatchTlives: basketballText(match, now),
    appMatchTrends: trend.length
      ? [
          {
            matchId: match.fixture.id,
            count: trend.length,
            per: match.periods[0]!.minutes,
            data: JSON.stringify(trend),
          },
        ]
      : [],
    appMatchItems: basketballStatistics(match, now),
  };
}
