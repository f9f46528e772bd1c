import type { Account } from '../account/Accounts.ts';
import { fixturesOf } from '../match/bySport.ts';
import type { Fixtures } from '../match/Fixtures.ts';
import type { Season } from '../match/Season.ts';
import type { Answer, Answers, Call } from '../world/Call.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import { channelOf, entryOf } from './channel.ts';
import { areas } from './countryOf.ts';
import { isWatched } from './seasons.ts';

/** The ids of the leagues that a user has chosen for the tabs of the data centre, by sport. */
export const leagueChannelsOf = kept((_: Account) => new Map<number, readonly number[]>());

/** The leagues that a user has among their tabs; whoever has chosen none gets some of the first level. */
function leaguesOf(fixtures: Fixtures, { user }: Call) {
  const { leagues, sportId } = fixtures;
  const chosen = user && leagueChannelsOf(user).get(sportId);
  if (!chosen) return leagues.filter(({ level }) => level === 'first').slice(0, 5);
  return chosen.flatMap(id => leagues.find(league => league.id === id) ?? []);
}

/** All leagues, by the parts of the world and their countries. */
function catalogue(fixtures: Fixtures) {
  const entries = fixtures.leagues.map(league => entryOf(fixtures, league));
  return areas.map(area => {
    const here = entries.filter(entry => entry.area === area);
    const countries = [...new Set(here.map(({ country }) => country))];
    return {
      area,
      list: countries.map(country => ({ country, list: here.filter(entry => entry.country === country) })),
    };
  });
}

/** How many leagues are told of. The hot tab shows fewer. */
const count = 12;

/** The leagues with most to see today. The cup of the nations always comes first, whether it plays or not. */
function todaysLeagues(fixtures: Fixtures, now: number) {
  const today = dayOf(now);
  const listed = fixtures.listed(startOf(today), startOf(today + 1), now);
  const cup = fixtures.leagues.find(({ nations }) => nations)!;
  const levels = ['first', 'second', 'small'];
  return [...new Set([cup, ...listed.map(({ fixture }) => fixture.league)])]
    .filter(isWatched)
    .sort(
      (a, b) => Number(b.nations ?? 0) - Number(a.nations ?? 0) || levels.indexOf(a.level) - levels.indexOf(b.level),
    )
    .slice(0, count)
    .map(league => ({
      id: league.id,
      logo: `/pictures/league/${league.id}.svg`,
      name: league.name,
      num: countToday(fixtures.seasonAt(league, now), now),
    }));
}

/** How many matches a season has today. The lists don't tell: they have those of small leagues only shortly before. */
function countToday(season: Season, now: number) {
  const round = season.roundsUntil(now) - 1;
  const isToday = round >= season.roundsUntil(now - 24 * hour);
  return isToday && season.isDrawn(round, now) ? season.round(round).length : 0;
}

const change =
  (sportsId: number): Answer =>
  (params, { me }) => {
    leagueChannelsOf(me).set(sportsId, [...new Set(params.integers('leagueIds'))]);
    return true;
  };

const football = '/data/app-do';
const basketball = '/basketball/app-basketball-data-do';

/** The leagues among which users look around, and those that they keep among their tabs. */
export const channelAnswers: Answers = {
  [`${football}/leagueChannel`]: (_, call) =>
    leaguesOf(call.world.football, call).map(league => channelOf(call.world.football, league, call)),
  [`${basketball}/leagueBbChannelList`]: (_, call) =>
    leaguesOf(call.world.basketball, call).map(league => channelOf(call.world.basketball, league, call)),

  [`${football}/leagueChannelAll`]: (_, { world }) => catalogue(world.football),
  [`${basketball}/leagueBbChannelAll`]: (_, { world }) => catalogue(world.basketball),

  [`${football}/leagueChannelUpdate`]: change(1),
  [`${basketball}/leagueBbChannelUpdate`]: change(2),

  [`${football}/todayLeague`]: (params, { world, now }) =>
    todaysLeagues(fixturesOf(world, params.integer('sportsId')), now),
};
