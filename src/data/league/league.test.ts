import { observable, runInAction } from 'mobx';
import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { loads } from '../../core/Load';
import { LeagueChannelEntity } from '../LeagueChannelEntity';
import { basketballLeague } from './basketballLeague';
import { footballLeague } from './footballLeague';
import { LeagueDataController } from './LeagueDataController';

const now = new Date(2026, 2, 5, 20).getTime();
const seasons = { seasonList: ['2025-2026', '2024-2025'], seasonIdList: ['2025', '2024'] };

let backend: ReturnType<typeof answerInProcess>;
beforeEach(() => void (backend = answerInProcess({ now: () => now })));

const openLeague = (transfer = 1) => {
  const channel = new LeagueChannelEntity({ ...seasons, leagueId: 1028, transfer });
  return new LeagueDataController(footballLeague, () => channel, 4);
};

test('another season is never shown with the rows of the last one, whatever comes late or not at all', async () => {
  const league = openLeague();
  const leader = () => league.points.value?.list;
  backend.trouble.next('/data/app-channel-do/cupStanding', { delay: 60 });
  const first = league.points.look();
  league.chooseSeason(1);
  expect(leader()).toBeUndefined();
  await first;
  // As the page does while it is on screen.
  await league.points.look();
  expect(JSON.stringify(leader())).toContain('"season":"2024-2025"');

  backend.trouble.always('/data/app-channel-do/cupStanding', { code: 500 });
  await league.points.reload();
  expect(leader()).toBeDefined();
  league.chooseSeason(0);
  await league.points.look();
  expect([league.points.phase, leader()]).toEqual(['failed', undefined]);
});

test('what the server does not have of a season is empty, and has not failed', async () => {
  const { points, players, teams, transfers } = openLeague();
  const none = { body: '{"c":200,"d":null}' };
  for (const name of ['cupStanding', 'playerStruct', 'team', 'transfer']) {
    backend.trouble.always(`/data/app-channel-do/${name}`, none);
  }
  await teams.kinds.look();
  const loads = [points, players.kinds, teams.stats, transfers.all];
  expect(await Promise.all(loads.map(load => load.look()))).toEqual([true, true, true, true]);
  expect([points.value, players.kinds.value, teams.stats.value, transfers.titles]).toEqual([null, [], null, []]);
});

test('a login leaves the table on screen, which is the same for everybody', async () => {
  const user = observable.box('');
  loads.user = () => user.get();
  onTestFinished(() => {
    loads.user = () => null;
  });
  const { points } = openLeague();
  await points.look();
  runInAction(() => user.set('anna'));
  expect([points.phase, points.isDue]).toEqual(['ready', false]);
});

test('the lists of another season start with their first row', () => {
  const league = openLeague();
  const lists = [league.pointsList, league.players.handle, league.teams.handle];
  for (const list of lists) list.scrollTop = 300;
  league.chooseSeason(1);
  expect(lists.map(({ scrollTop }) => scrollTop)).toEqual([0, 0, 0]);
});

test('a league has the tabs that its data allow, and opens on one of them', () => {
  expect(openLeague()).toMatchObject({ tabs: { length: 5 }, index: 4 });
  expect(openLeague(0)).toMatchObject({ tabs: { length: 4 }, index: 0 });
  const channel = new LeagueChannelEntity({ leagueId: 2010, transfer: 1 });
  const basketball = new LeagueDataController(basketballLeague, () => channel);
  expect(basketball).toMatchObject({ tabs: { length: 4 }, season: { leagueId: 2010, season: '', seasonId: 0 } });
});

test('a ranking that does not come leaves the one on show, with its place in the menu', async () => {
  const { players } = openLeague();
  await players.kinds.look();
  await players.stats.look();
  const goals = players.stats.value;
  backend.trouble.next('/data/app-channel-do/player', { code: 500 });
  await players.choose(1);
  expect([players.index, players.stats.value]).toEqual([0, goals]);
  await players.choose(1);
  expect([players.index, players.stats.value!.header]).toEqual([1, ['场次', '助攻']]);
});

test('a ranking of another season is on its way, and has not failed, from the moment that its kinds are there', async () => {
  const league = openLeague();
  const { players } = league;
  await players.kinds.look();
  await players.stats.look();
  league.chooseSeason(1);
  // The page asks for both at once.
  await Promise.all([players.stats.look(), players.kinds.look()]);
  expect(players.stats.phase).toBe('loading');
  await players.stats.look();
  expect(players.stats.phase).toBe('ready');
});

test('transfers are listed by period or by team, the dearest first and then the latest', async () => {
  const { transfers } = openLeague();
  const row = (playerId: number, fields: object) => ({ playerId, transferPeriod: '2', ...fields });
  backend.trouble.next('/data/app-channel-do/transfer', {
    edit: () => ({
      periods: [
        { key: 1, value: '夏季' },
        { key: 2, value: '冬季' },
      ],
      teams: [{ teamId: 7, nameChs: '甲队' }, { nameChs: '乙队' }],
      transfers: [
        row(1, { money: '800.5', toTeamId: 7, transferTime: '2026-01-02T00:00:00' }),
        row(2, { money: '不详', transferTime: '2026-01-01T00:00:00' }),
        row(3, { money: '1200', fromTeamId: 7 }),
        row(4, { transferTime: '2026-01-09T00:00:00', transferPeriod: '1' }),
        row(5, { transferTime: '2026-01-09 08:00:00' }),
      ],
    }),
  });
  await transfers.all.look();
  expect(transfers.titles).toEqual(['夏季', '冬季', '甲队', '乙队']);
  const listed = transfers.titles.map((_, i) => {
    transfers.choose(i);
    return transfers.rows.map(({ id }) => id);
  });
  // Whose team nobody names belongs to none.
  expect(listed).toEqual([[4], [3, 1, 5, 2], [3, 1], []]);
});
