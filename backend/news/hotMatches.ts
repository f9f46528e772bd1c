import type { FootballMatch } from '../match/FootballMatch.ts';
import { listRow } from '../plans/badges.ts';
import type { Call } from '../world/Call.ts';
import { hour, writeTime } from '../world/calendar.ts';

const most = 8;

/** The football matches that everybody talks about: those of the first leagues that are played now or soon. */
export function hotMatches({ world, now }: Call) {
  const matches = world.football
    .listed(now - 2.5 * hour, now + 12 * hour, now)
    .filter(match => match.fixture.league.level === 'first') as FootballMatch[];
  const open = matches.filter(match => !match.isOver(now));
  const over = matches.filter(match => match.isOver(now));
  return [...open, ...over].slice(0, most).map(match => {
    const row = listRow(match, world, now);
    const minute = match.runningTime(now);
    const [home, guest] = match.hasBegun(now) ? match.score(now) : [null, null];
    const score = (goals: number | null) => (goals === null || !match.length ? null : String(goals));
    return {
      id: row.id,
      color: row.color,
      guestId: match.fixture.away.id,
      guestLogo: row.guestLogo,
      guestName: row.guestName,
      guestRanking: row.guestRanking,
      guestScore: score(guest),
      homeId: match.fixture.home.id,
      homeLogo: row.homeLogo,
      homeName: row.homeName,
      homeRanking: row.homeRanking,
      homeScore: score(home),
      leagueId: row.leagueId,
      leagueName: row.leagueName,
      matchNo: row.jcMatchNo,
      // The apostrophe tells that it is played.
      matchTime: minute
        ? `${minute}'`
        : match.hasBegun(now)
          ? row.show
          : writeTime(match.fixture.kickOff).slice(11, 16),
      status: row.status,
      matchDate: writeTime(match.fixture.kickOff),
    };
  });
}
