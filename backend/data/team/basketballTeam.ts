import { basketballPlaces, squadOf } from '../../match/squads.ts';
import type { Call } from '../../world/Call.ts';
import { englishName } from '../../world/englishName.ts';
import { towns } from '../../world/names.ts';
import { Random } from '../../world/Random.ts';
import { divisionOf } from '../basketballStages.ts';
import { areaOfNation } from '../nationAreas.ts';
import { isWatched } from '../seasons.ts';
import { lastMatches, outcomeFor } from './form.ts';
import { honoursOf } from './honoursOf.ts';
import { findTeam, headOf, regionOf } from './teamFacts.ts';

/** What is known of a basketball team. */
export function basketballTeam(id: number, call: Call) {
  const { world, now } = call;
  const { basketball, seed } = world;
  const { team, league } = findTeam(basketball, id, call);
  const { origin } = team.traits;
  const { rank, rankedIn, logo } = headOf(basketball, id, call);
  const head = {
    nameZhShort: team.name,
    nameEnShort: englishName(team.name, origin),
    logo,
    leagueId: league.id,
    national: league.nations ? 1 : 0,
  };
  if (!isWatched(league)) return head;

  const honours = honoursOf(basketball, team, now);
  return {
    ...head,
    rankName: rank,
    rankLeague: rankedIn,
    matchResult: lastMatches(basketball, team, now)
      .map(fixture => (outcomeFor(team, fixture, basketball) > 0 ? '胜' : '负'))
      .join(' '),
    country: regionOf(team) ?? areaOfNation(team.name).name,
    venueName: league.nations ? null : `${new Random(seed, id, 'venue').pick(towns[origin])}体育馆`,
    coachName: squadOf(team, basketballPlaces, seed, now).coach,
    conferenceName: divisionOf(team, league),
    honorView: honours.length
      ? honours.map(({ league, seasons }) => ({
          leagueId: String(league.id),
          leagueName: league.name,
          season: seasons,
          size: seasons.length,
        }))
      : null,
  };
}
