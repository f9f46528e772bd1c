import { footballScore } from '../match/footballScore.ts';
import type { Fixture } from '../match/Match.ts';
import { logoOf } from '../match/sharedFields.ts';
import type { Call } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';

/** A match of a season, as its schedule and its brackets tell it. A season has hundreds, so what is missing is left out. */
export function footballGame(fixture: Fixture, { world: { football }, now }: Call) {
  const { id, kickOff, league, home, away } = fixture;
  const status = football.statusOf(fixture, now);
  const score = status === football.sport.finished ? footballScore(fixture) : undefined;
  return {
    matchId: id,
    matchTime: writeTime(kickOff),
    status,
    leagueId: league.id,
    homeId: home.id,
    homeName: home.name,
    homeLogo: logoOf(home),
    guestId: away.id,
    guestName: away.name,
    guestLogo: logoOf(away),
    homeScore90: score?.regular[0],
    guestScore90: score?.regular[1],
    homeScoreOt: score?.extra?.[0],
    guestScoreOt: score?.extra?.[1],
    homeScorePk: score?.shootOut?.[0],
    guestScorePk: score?.shootOut?.[1],
  };
}
