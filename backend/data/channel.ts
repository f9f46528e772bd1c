import type { Fixtures } from '../match/Fixtures.ts';
import type { League } from '../match/leagues.ts';
import type { Call } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { countryOf } from './countryOf.ts';
import { isDated, seasonsOf } from './seasons.ts';

const levels = { first: 1, second: 2, small: 3 };

/** A league of the data centre as the list of all leagues tells it. */
export function entryOf(fixtures: Fixtures, league: League) {
  const { id, name, fullName = name, level, cup } = league;
  return {
    ...countryOf(league),
    leagueId: id,
    leagueLogo: `/pictures/league/${id}.svg`,
    leagueName: name,
    nameChs: fullName,
    nameEn: englishName(league, fixtures),
    level: levels[level],
    hot: level === 'first' ? 1 : 0,
    type: cup ? 2 : 1,
  };
}

/** The same with its seasons. */
export function channelOf(fixtures: Fixtures, league: League, { now, user }: Call) {
  const { id, cup, trades } = league;
  const seasons = seasonsOf(fixtures, league, now);
  const [season] = seasons;
  return {
    ...entryOf(fixtures, league),
    startTime: isDated(league) ? writeTime(season!.begin) : null,
    endTime: isDated(league) ? writeTime(season!.end) : null,
    progress: Math.round(season!.share(now) * 1000) / 10,
    seasonList: seasons.map(({ name }) => name),
    seasonIdList: seasons.map(({ year }) => String(year)),
    transfer: trades && !cup ? 1 : 0,
    isFocus: user?.leagues.of(fixtures.sportId).includes(id) ? 1 : 0,
  };
}

/** Those of the large leagues are known, and of no other. */
function englishName({ level, cup, regions }: League, { sport }: Fixtures) {
  const [region, ...others] = regions;
  if (!region || others.length) return null;
  const kind = cup
    ? 'Cup'
    : sport.id === 2
      ? 'Basketball League'
      : level === 'first'
        ? 'Super League'
        : 'First Division';
  return `${region.english} ${kind}`;
}
