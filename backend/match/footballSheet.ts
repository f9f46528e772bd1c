/*
 * Writes the sheet of one side of a match from its lineup, adding ratings, timeline events and the
 * absences known by now. The side that is read and the name put before the fields are separate, so
 * a team's last match can be written under the side it has today: a team at home now but away then
 * is read as 0 and written as "home".
 */
import type { Absence } from './absences.ts';
import { isCovered } from './coverage.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { ratingOf } from './footballRatings.ts';
import { footballTimeline } from './footballTimeline.ts';
import type { Side } from './Match.ts';
import type { Player } from './Player.ts';

/** What lineups call an absence: a ban is 0, and 99 bears no mark. */
const absenceKinds: Record<Absence['kind'], number> = { suspended: 0, injured: 3, other: 99 };

/** Who is known to miss a match. */
export const absencesOf = ({ lineups }: FootballMatch, isHome: Side, now: number) =>
  lineups[isHome].absent.filter(({ since }) => since <= now);

/** The team sheet of one side, each field under the side's name and its own. */
export function footballSheet(match: FootballMatch, isHome: Side, now: number, side = isHome ? 'home' : 'guest') {
  const { coach, formation, starters, bench } = match.lineups[isHome];
  const writePlayer = (player: Player) => ({
    playerId: String(player.id),
    nameCn: player.name,
    number: String(player.profile.number),
    positionName: player.position,
    playerLogo: player.profile.photo,
    rating: ratingOf(match, player, now)?.toFixed(2) ?? null,
    worth: player.profile.worth,
  });
  // Unknown ages are left out of the average instead of counting as 0: 20, 25 and one unknown give
  // 22.5, rounded to 23.
  const ages = starters.flatMap(({ profile }) => profile.age ?? []);
  // Until the lineup is out, the formation is null and both player lists are empty. The average
  // age and the total worth are still worked out from the starters.
  const isOut = match.hasLineup(now);
  return {
    [`${side}Array`]: isOut ? formation : null,
    [`${side}Lineup`]: isOut ? starters.map(writePlayer) : [],
    [`${side}Backup`]: isOut ? bench.map(writePlayer) : [],
    [`${side}Suspend`]: absencesOf(match, isHome, now).map(({ player, kind, reason }) => ({
      playerId: player.id,
      nameChs: player.name,
      number: String(player.profile.number),
      photo: player.profile.photo,
      position: player.position,
      kind: absenceKinds[kind],
      reason,
    })),
    [`${side}Events`]: footballTimeline(match, now).filter(event => event.isHome === isHome),
    [`${side}AverageAge`]: ages.length ? Math.round(ages.reduce((sum, age) => sum + age, 0) / ages.length) : 0,
    [`${side}SumWorth`]: String(starters.reduce((sum, { profile }) => sum + profile.worth, 0)),
    [`${side}CoachName`]: isCovered(match.fixture, 'coach') ? coach : null,
    [`${side}Umpire`]: match.referee,
    [`${side}VtlMatchId`]: match.fixture.id,
  };
}
