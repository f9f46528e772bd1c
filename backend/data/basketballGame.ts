import { totalScore } from '../match/basketballScore.ts';
import type { Fixture } from '../match/Match.ts';
import type { Call } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';

/** A match of a season, as its schedule tells it. A season has a thousand, so what is missing is left out. */
export function basketballGame(fixture: Fixture, { world: { basketball }, now }: Call) {
  const { id, kickOff, home, away } = fixture;
  const statusId = basketball.statusOf(fixture, now);
  const [homeScore, awayScore] = statusId === basketball.sport.finished ? totalScore(fixture) : [];
  return {
    id,
    matchTime: writeTime(kickOff),
    statusId,
    homeTeamId: home.id,
    homeName: home.name,
    homeScore,
    awayTeamId: away.id,
    awayName: away.name,
    awayScore,
  };
}
