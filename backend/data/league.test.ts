import { expect, test } from 'vitest';
import { readerOf, type Type } from '../../src/core/record.ts';
import { LeagueChannelEntity } from '../../src/data/LeagueChannelEntity.ts';
import { LqScheduleGroupEntity, ZqScheduleRoundEntity } from '../../src/data/league/schedule/ScheduleRound.ts';
import { LqLeaguePointsEntity } from '../../src/data/league/standings/LqLeaguePointsEntity.ts';
import { ZqLeaguePointsEntity } from '../../src/data/league/standings/ZqLeaguePointsEntity.ts';
import { LeaguePlayerStatsEntity } from '../../src/data/league/statistics/StatsEntity.ts';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';

const now = new Date(2026, 2, 5, 20).getTime();
const backend = new Backend({ now: () => now });

async function read<T>(type: Type<T>, path: string, params: object) {
  const { c, d } = await call(backend, path, params);
  expect([path, c]).toEqual([path, 200]);
  return (Array.isArray(d) ? d : [d]).map(row => readerOf(type)(row, path));
}

/** Leagues of every kind. Each is looked at in one of its seasons: one that goes on, or one that is over. */
const some = <T>(leagues: readonly T[]) => leagues.filter((_, i) => i < 3 || i % 11 === 0 || (i > 35 && i < 42));

test('a football table adds up to the results in the schedule', async () => {
  for (const { id } of some(backend.world.football.leagues)) {
    const [channel] = await read(LeagueChannelEntity, '/data/app-do/leagueChannelById', { leagueId: String(id) });
    const season = channel!.seasonList![id % 2]!;
    const rounds = await read(ZqScheduleRoundEntity, '/data/app-do/schedule', { leagueId: id, season });
    const standing = { vtlLeagueId: id, season };
    const [points] = await read(ZqLeaguePointsEntity, '/data/app-channel-do/cupStanding', standing);

    // Friendlies and knock-outs count in no table.
    const matches = rounds.filter(({ name }) => /第\d+轮/.test(name)).flatMap(({ matches }) => matches);
    const tables = points!.list!.flatMap(({ list }) => list ?? []);
    for (const row of tables.flatMap(({ standingList }) => standingList?.teamStanding ?? [])) {
      const scores = matches
        .filter(match => match.isFinished && [match.homeId, match.guestId].includes(row.teamId))
        .map(({ homeId, homeScore90, guestScore90 }) =>
          homeId === row.teamId ? [homeScore90!, guestScore90!] : [guestScore90!, homeScore90!],
        );
      expect([row.totalCount, row.getScore, row.winCount]).toEqual([
        scores.length,
        scores.reduce((sum, [own]) => sum + own!, 0),
        scores.filter(([own, other]) => own! > other!).length,
      ]);
    }
  }
});

test('a basketball table adds up to the results in the schedule', async () => {
  const path = '/basketball/app-basketball-data-do';
  for (const { id } of some(backend.world.basketball.leagues)) {
    const [channel] = await read(LeagueChannelEntity, `${path}/leagueBbChannelById`, { leagueId: String(id) });
    const season = { leagueId: id, seasonId: Number(channel!.seasonIdList![id % 2]) };
    const groups = await read(LqScheduleGroupEntity, `${path}/schedule`, season);
    const [points] = await read(LqLeaguePointsEntity, `${path}/rank`, season);

    for (const { rankList } of points!.list!.flatMap(stage => stage.rankGroupList ?? [])) {
      const rates = rankList!.map(({ wonRate }) => wonRate!);
      expect(rates).toEqual(rates.toSorted((a, b) => b - a));
    }
    const matches = groups.filter(({ name }) => /常规赛|小组赛/.test(name)).flatMap(({ matches }) => matches);
    for (const row of points!.list!.flatMap(stage => stage.rankGroupList ?? []).flatMap(({ rankList }) => rankList!)) {
      const own = matches.filter(match => match.result && [match.homeTeamId, match.awayTeamId].includes(row.teamId));
      const won = own.filter(({ homeLead, homeTeamId }) => homeLead > 0 === (homeTeamId === row.teamId));
      expect([row.won, row.lost]).toEqual([won.length, own.length - won.length]);
    }
  }
});

test('a league is introduced as its stages show it', async () => {
  const { football, basketball } = backend.world;
  for (const { id } of football.leagues.filter(({ level }) => level !== 'small')) {
    const [channel] = (await call(backend, '/data/app-do/leagueChannelById', { leagueId: String(id) })).d;
    const season = { vtlLeagueId: id, season: channel.seasonList[1] };
    const { introduce, list } = (await call(backend, '/data/app-channel-do/cupStanding', season)).d;
    expect(introduce.includes('小组赛')).toBe(list.some(({ name }: { name?: string }) => name === '小组赛'));
  }
  for (const { id } of basketball.leagues.filter(({ level }) => level !== 'small')) {
    const season = { leagueId: id, seasonId: 2024 };
    const stages = (await call(backend, '/basketball/app-basketball-data-do/rank', season)).d;
    expect(stages.introduce.includes('季后赛')).toBe(JSON.stringify(stages.list).includes('季后赛'));
  }
});

test('players and teams are ranked by what the pages of their matches tell', async () => {
  const season = { leagueId: 1028, season: '2025-2026', vtlLeagueId: 1028 };
  const { searchTypes } = (await call(backend, '/data/app-channel-do/playerStruct', season)).d;
  const [goals] = searchTypes;
  const [ranking] = await read(LeaguePlayerStatsEntity, '/data/app-channel-do/player', {
    ...season,
    searchType: goals.key,
  });
  const [best] = ranking!.data!.all!;

  const rounds = await read(ZqScheduleRoundEntity, '/data/app-do/schedule', season);
  const own = rounds.flatMap(({ list }) => list!).filter(({ sides }) => sides.includes(best!.teamName!));
  const events = await Promise.all(
    own.map(async ({ opens }) => (await call(backend, '/match/app-match-do/event', opens)).d),
  );
  const scored = events.flat().filter(({ kind, playerCh }) => [1, 7].includes(kind) && playerCh === best!.playerName);
  expect(best!.values!.at(-1)).toBe(String(scored.length));
});

test('every league that buys players does so in each window of a season', async () => {
  for (const { id } of backend.world.football.leagues.filter(({ trades, cup }) => trades && !cup)) {
    const [channel] = (await call(backend, '/data/app-do/leagueChannelById', { leagueId: String(id) })).d;
    for (const season of channel.seasonList) {
      const { periods, transfers } = (await call(backend, '/data/app-channel-do/transfer', { vtlLeagueId: id, season }))
        .d;
      const windows = new Set(
        transfers.map(({ transferPeriod }: { transferPeriod: string }) => Number(transferPeriod)),
      );
      expect([season, [...windows].sort()]).toEqual([season, periods.map(({ key }: { key: number }) => key)]);
    }
  }
});
