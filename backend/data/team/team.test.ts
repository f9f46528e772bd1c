/*
 * Asks a Backend for the pages of teams, mostly reads the answers with the entity types from src,
 * and checks that they agree with each other. Few figures are written down here: schedules are
 * held against the list of years and the profile, and basketball figures against the league's
 * table. The first and third tests share one backend with a fixed clock; the others make their
 * own, as they need another time of year.
 */
import { expect, test } from 'vitest';
import { readerOf, type Type } from '../../../src/core/record.ts';
import { LqLeaguePointsEntity } from '../../../src/data/league/standings/LqLeaguePointsEntity.ts';
import { LeagueTeamStatsEntity } from '../../../src/data/league/statistics/StatsEntity.ts';
import { LqTeamInfoEntity } from '../../../src/data/team/LqTeamInfoEntity.ts';
import { LqTeamScheduleEntity } from '../../../src/data/team/schedule/LqTeamScheduleEntity.ts';
import { ZqTeamScheduleEntity } from '../../../src/data/team/schedule/ZqTeamScheduleEntity.ts';
import { LqTeamSeasonEntity } from '../../../src/data/team/seasons/LqTeamSeasonEntity.ts';
import { LqTeamPlayerEntity } from '../../../src/data/team/squad/LqTeamPlayerEntity.ts';
import { ZqTeamLineupGroupEntity } from '../../../src/data/team/squad/ZqTeamLineupGroupEntity.ts';
import { LqTeamStatisticsEntity } from '../../../src/data/team/statistics/LqTeamStatisticsEntity.ts';
import { ZqTeamInfoEntity } from '../../../src/data/team/ZqTeamInfoEntity.ts';
import { Backend } from '../../Backend.ts';
import { call } from '../../call.fixture.ts';

/**
 * Months count from 0, so this is 5 March 2026, at 20:00 local time.
 */
const now = new Date(2026, 2, 5, 20).getTime();
const backend = new Backend({ now: () => now });
const { football } = backend.world;

/**
 * The path is compared along with the code, so that a failure shows which request it was.
 */
async function ask(path: string, params: object) {
  const { c, d } = await call(backend, path, params);
  expect([path, c]).toEqual([path, 200]);
  return d;
}

const read = async <T>(type: Type<T>, path: string, params: object) => readerOf(type)(await ask(path, params), path);
/**
 * The cast checks nothing: an answer that is no list fails at map.
 */
const readAll = async <T>(type: Type<T>, path: string, params: object) =>
  ((await ask(path, params)) as unknown[]).map(row => readerOf(type)(row, path));

/** A team of each kind of league. */
const someTeams = football.leagues
  .filter(({ clubs }, i) => clubs.length && (i % 11 === 0 || (i > 35 && i < 42)))
  .map(({ clubs }) => clubs[5]!);

test('a football team is told as its league and its matches tell it', async () => {
  const path = '/data/app-team-channel-do';
  for (const { id, name } of someTeams) {
    const profile = await read(ZqTeamInfoEntity, `${path}/view`, { id });
    const years: { matchYear: number; count: number }[] = await ask(`${path}/matchYear`, { id });
    // Promise.all keeps the order of the years, so each schedule can be held against the count at
    // the same index.
    const schedules = await Promise.all(
      years.map(({ matchYear }) =>
        read(ZqTeamScheduleEntity, `${path}/match`, { vtlTeamId: id, year: String(matchYear) }),
      ),
    );
    const matches = schedules.map(({ months }) => months.flatMap(month => month.matches));
    expect(matches.map(({ length }) => length)).toEqual(years.map(({ count }) => count));

    // The years come latest first. Turning them round before flattening puts the matches of all
    // years in one run from old to new, whose last five are the latest.
    const played = matches
      .toReversed()
      .flat()
      .filter(({ result }) => result);
    // This holds for an empty list, too, so teams without any years pass.
    expect(matches.flat().every(({ sides }) => sides.includes(name))).toBe(true);
    // Of some small teams nobody tells anything.
    if (years.length) {
      expect(years.map(({ matchYear }) => matchYear)).toContain(2026);
      // The profile writes loss, draw and win as 0, 1 and 3, the schedule as 0, 2 and 1. Both have
      // to be read as the same words for this to hold.
      expect(profile.form).toBe(
        played
          .slice(-5)
          .reverse()
          .map(({ result }) => result)
          .join(' '),
      );
    }
    // Only the code and the reading of each group are tested here.
    await readAll(ZqTeamLineupGroupEntity, `${path}/lineup`, { id });
  }
});

test('before a year ends, a football team shows the matches of the next one, too', async () => {
  const december = new Backend({ now: () => new Date(2026, 11, 20).getTime() });
  // Hides the outer ask, which would go to the backend of March. This one doesn't check the code.
  const ask = async (path: string, params: object) =>
    (await call(december, `/data/app-team-channel-do/${path}`, params)).d;
  // The id is looked up in the world of March but used in that of December, so both have to number
  // their clubs alike.
  const { id } = football.leagues.find(({ name }) => name === '星海超')!.clubs[5]!;
  const [{ matchYear, count }] = await ask('matchYear', { id });
  expect([matchYear, count > 0]).toEqual([2027, true]);
  // January comes first only if the matches arrive in order of time, since the months aren't
  // sorted.
  expect((await ask('match', { vtlTeamId: id, year: '2027' })).matchGroup[0].title).toBe('2027-01');
});

test('a basketball team stands, scores and plays as its league and its matches tell', async () => {
  const path = '/basketball/app-basketball-team-channel-do';
  const league = '/basketball/app-basketball-data-do';
  // A club that begins with the venues, one that doesn't, a nation, and a small team.
  for (const id of [200105, 200605, 201405, 201705]) {
    const profile = await read(LqTeamInfoEntity, `${path}/view`, { id });
    // Only the first season is taken; the table, the statistics and the squad are all asked for
    // with its id.
    const [season] = await readAll(LqTeamSeasonEntity, `${path}/statisticsYear`, { id });
    const { seasonId, leagueInfo } = season!;
    const { leagueId, scope } = leagueInfo![0]!;
    const { scopeId, stageId } = scope!.find(({ scopeId }) => [1, 4].includes(scopeId!))!;
    const part = { vtlTeamId: id, seasonId, leagueId, scopeId, stageId };
    const { teamRank, teamData } = await read(LqTeamStatisticsEntity, `${path}/statistics`, part);

    const stages = await read(LqLeaguePointsEntity, `${league}/rank`, { leagueId, seasonId });
    // A stage may hold its groups under either name, or have none.
    const groups = stages.list!.flatMap(({ rankGroupList, rankGroupList2 }) => rankGroupList ?? rankGroupList2 ?? []);
    const row = groups.flatMap(({ rankList }) => rankList!).find(({ teamId }) => teamId === id)!;
    expect(teamRank).toMatchObject({ teamRank: String(row.position), victoryOrDefeatTotal: `${row.won}/${row.lost}` });

    const ranking = { vtlLeagueId: leagueId, seasonId, searchType: 8 };
    const { data } = await read(LeagueTeamStatsEntity, `${league}/team`, ranking);
    const averages = data!.all!.find(({ vtlTeamId }) => vtlTeamId === id)!;
    // The first value is the number of games, which the table gives as won and lost together: 30
    // and 12 make 42. The second has to equal the points in the team's own statistics.
    expect(averages.values!.map(Number)).toEqual([row.won! + row.lost!, teamData!.points]);
    // Ranks are compared in scope 1 only, and only where the team has one.
    if (scopeId === 1 && teamData!.pointsRank) expect(teamData!.pointsRank).toBe(averages.index);

    const { months } = await read(LqTeamScheduleEntity, `${path}/matchSchedule`, { vtlTeamId: id, matchYear: '2026' });
    const results = months.flatMap(({ matches }) => matches).flatMap(({ result }) => result ?? []);
    // The form may reach back into the year before, which this schedule leaves out. With three
    // results in 2026 only the first three of the form are compared; with more than five, all of
    // it.
    expect(profile.form!.split(' ').slice(0, results.length)).toEqual(results.slice(-5).reverse());

    const players = await readAll(LqTeamPlayerEntity, `${path}/squad`, part);
    expect(players.length).toBeGreaterThan(10);
    // Also where some have left during the season, and others have come.
    expect(new Set(players.map(({ shirtNumber }) => shirtNumber)).size).toBe(players.length);
  }
});

// Takes the teams on either side of the limit: the 16th of the table has the scope, the 17th
// hasn't.
test('only who has reached the playoffs has figures of them', async () => {
  const july = new Backend({ now: () => new Date(2026, 6, 12).getTime() });
  const league = july.world.basketball.leagues[0]!;
  const { rows } = july.world.basketball.season(league, 2025).tables.at(july.world.now())[0]!;
  for (const [place, name] of [
    [16, '季后赛'],
    [17, undefined],
  ] as const) {
    // Places count from 1, rows from 0.
    const { team } = rows[place - 1]!;
    const path = '/basketball/app-basketball-team-channel-do/statisticsYear';
    const [season] = (await call(july, path, { id: team.id })).d;
    const scopes: { scopeName: string }[] = season.leagueInfo[0].scope;
    // Where no scope is found the chain gives undefined, which is just what the 17th place
    // expects.
    expect(scopes.find(({ scopeName }) => scopeName === '季后赛')?.scopeName).toBe(name);
  }
});
