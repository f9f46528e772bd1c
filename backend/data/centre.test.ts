import { expect, test } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';

const now = new Date(2026, 2, 5, 20).getTime();
const backend = new Backend({ now: () => now });
const { football } = backend.world;

const ask = async (path: string, params?: object, token?: string) => {
  const { c, d } = await call(backend, path, params, token);
  expect([path, c]).toEqual([path, 200]);
  return d;
};

interface Entry {
  leagueId: number;
}

test('every league stands once in the list of all, and in the same place as on its own page', async () => {
  const areas: { area: string; list: { country: string; list: Entry[] }[] }[] = await ask(
    '/data/app-do/leagueChannelAll',
  );
  const all = areas.flatMap(({ area, list }) =>
    list.flatMap(({ country, list }) => list.map(({ leagueId }) => ({ area, country, leagueId }))),
  );
  expect(all.map(({ leagueId }) => leagueId).sort()).toEqual(football.leagues.map(({ id }) => id).sort());
  const { leagueId } = all[200]!;
  expect(await ask('/data/app-do/leagueChannelById', { leagueId: String(leagueId) })).toMatchObject([all[200]]);
});

test('the leagues among the tabs belong to the account of the token, by sport', async () => {
  const { token } = backend.world.accounts.logIn('13800000001');
  const ids = async (token?: string, path = '/data/app-do/leagueChannel') =>
    (await ask(path, { userId: null }, token)).map(({ leagueId }: Entry) => leagueId);
  const first = await ids();
  expect(await ids(token)).toEqual(first);
  await ask('/data/app-do/leagueChannelUpdate', { leagueIds: [1009, 1004, 1009], userId: 'somebody' }, token);
  expect([await ids(token), await ids()]).toEqual([[1009, 1004], first]);
  expect((await ids(token, '/basketball/app-basketball-data-do/leagueBbChannelList')).length).toBeGreaterThan(0);
});

test('today’s leagues count the matches that the lists of the day have', async () => {
  const day = { id: '2026-03-05' };
  const lists = await Promise.all(['Schedule', 'Result'].map(list => ask(`/match/app-fb-do/match${list}`, day)));
  const playing = football.listed(new Date(2026, 2, 5).getTime(), new Date(2026, 2, 6).getTime(), now);
  const [, { id, num }] = await ask('/data/app-do/todayLeague', { sportsId: 1 });
  const isThere = (row: Entry) => row.leagueId === id;
  const underWay = playing.filter(match => match.fixture.league.id === id && match.isPlaying(now));
  expect(lists.flat().filter(isThere).length + underWay.length).toBe(num);
});

test('today’s leagues play as often as their schedules tell, however late in the day', async () => {
  const leagues = await ask('/data/app-do/todayLeague', { sportsId: 1 });
  const counts = await Promise.all(
    leagues.map(async ({ id }: { id: number }) => {
      const season = football.seasonAt(football.leagues.find(league => league.id === id)!, now).name;
      const rounds: { list: { matchTime: string }[] }[] = await ask('/data/app-do/schedule', { leagueId: id, season });
      return rounds.flatMap(({ list }) => list).filter(({ matchTime }) => matchTime.startsWith('2026-03-05')).length;
    }),
  );
  expect(leagues.map(({ num }: { num: number }) => num)).toEqual(counts);
});

test('every club of the world ranking has its badge and its page', async () => {
  const clubs = await ask('/data/app-do/rankList', { type: 3, rankMonth: '2026-01', areaCn: '' });
  for (const { logo, teamId, teamVtlId } of clubs) expect([logo, teamVtlId]).toEqual([expect.any(String), teamId]);
});

test('the part of the world limits a ranking, in which every nation keeps its place', async () => {
  const rank = (areaCn: string) => ask('/data/app-do/rankList', { type: 1, rankMonth: '2026-01', areaCn });
  const [world, asia] = [await rank(''), await rank('亚洲')];
  expect(asia).toEqual(world.filter((row: { areaCn: string }) => row.areaCn === '亚洲'));
  expect([world[0].nameChs, asia[0].nameChs]).toEqual(['中国', '中国']);
  expect(await ask('/data/app-do/rankList', { type: 3, rankMonth: '2025-07', areaCn: '' })).toEqual([]);
});

test('no two leagues of a sport look the same where lists cut their names', () => {
  const cut = (name: string) => (name.length > 5 ? name.slice(0, 3) : name);
  for (const { leagues } of [football, backend.world.basketball]) {
    const names = leagues.map(({ name }) => name);
    expect(new Set(names.map(cut)).size).toBe(names.length);
    expect(Math.max(...names.map(({ length }) => length))).toBeGreaterThan(10);
  }
});
