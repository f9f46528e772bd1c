import { expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { BbMatchDetailEntity, LqMatchTrendEntity } from '../detail/BbMatchDetailEntity';
import { boxColumns } from './boxColumns';
import { LqLineupController } from './LqLineupController';
import { LqPlayerTechnicEntity } from './LqPlayerTechnicEntity';
import { periodColumns } from './periodColumns';
import { trendLines } from './trendLines';

test.each([
  ['[[1,2],[-3,0]]', '0:0 1:-1 2:-2 3:3 4:0'],
  ['[[1],[5,6,7]]', '0:0 1:-1 | 3:-5 4:-6'],
  ['[[null,2],[],[1]]', '0:0 | 2:-2 | 5:-1'],
  ['[[1,2],[3,"x"],[4,5]]', '0:0 1:-1 2:-2 3:-3'],
  ['[[1,2],7]', '0:0 1:-1 2:-2'],
  ['no json', '0:0'],
  [null, '0:0'],
])('draws the trend %s', (data, expected) => {
  const lines = trendLines(new LqMatchTrendEntity({ per: 2, data }));
  const write = lines.map(line => line.map(({ x, y }) => `${x}:${y}`).join(' '));
  expect(write.join(' | ')).toBe(expected);
});

const row = (name: string, count: string) => ({ name, count });

test.each([
  [4, ['一 20-31', '二 --25', '三 ---', '四 ---']],
  [2, ['一 20-31', '二 --25']],
  [5, ['一 20-31', '二 --25', '三 ---', '四 ---', '- ---']],
])('has a column for each of %i periods', (periodCount, expected) => {
  const detail = new BbMatchDetailEntity({
    periodCount,
    appMatchScore: {
      homeArray: [row('一', '31'), row('总分', '56'), row('二', '25'), row('三', '1')],
      awayArray: [row('一', '20'), row('总分', '20'), row('二', '-')],
    },
  });
  const columns = periodColumns(detail);
  expect(columns.map(({ name, awayScore, homeScore }) => `${name} ${awayScore ?? '-'}-${homeScore ?? '-'}`)).toEqual(
    expected,
  );
});

test('writes what a player has done, as far as it is known', () => {
  const player = new LqPlayerTechnicEntity({
    minutesPlayed: '32',
    fieldGoalsScored: 5,
    threePointsTotal: 3,
    bpm: '+4',
  });
  const texts = boxColumns.map(([, write]) => write(player) ?? '');
  expect(texts.join(',')).toBe("32',,,,5,3,,,,,,,,+4");
});

const path = '/basketball/app-basketball-match-do';
const calls = ['keyData', 'player/technic', 'player/injury', 'detail'].map(name => `${path}/${name}`);

test('a reload that fails in part keeps what is shown, and brings the rest', async () => {
  const backend = answerInProcess();
  const send = (name: string, d: unknown) =>
    backend.trouble.next(`${path}/${name}`, { body: JSON.stringify({ c: 200, d }) });
  const lineup = new Page('page', '/basket/detail').own(new LqLineupController(1));
  expect(lineup.phase).toBe('loading');

  for (const call of calls) backend.trouble.always(call, { code: 500 });
  expect(await lineup.reload()).toBe(false);
  expect(lineup.phase).toBe('failed');

  backend.trouble.clear();
  send('keyData', {});
  send('player/technic', []);
  send('player/technic', []);
  send('player/injury', {});
  send('detail', { appMatchScore: {}, statusId: 2 });
  expect(await lineup.reload()).toBe(true);
  expect([lineup.phase, lineup.detail.value?.statusId]).toEqual(['empty', 2]);

  send('player/injury', { awayTeamInfo: [{ playerName: '林牧' }] });
  send('player/technic', [{ playerName: '叶野' }]);
  send('detail', { statusId: 3 });
  backend.trouble.next(`${path}/keyData`, { code: 500 });
  expect(await lineup.reload()).toBe(false);
  expect([lineup.phase, lineup.detail.value?.statusId]).toEqual(['ready', 2]);
  expect(lineup.suspended.value?.awayTeamInfo?.length).toBe(1);
});

test('the score board and the best players wait for nothing that stands below them', async () => {
  const backend = answerInProcess();
  const send = (name: string, d: unknown) =>
    backend.trouble.next(`${path}/${name}`, { body: JSON.stringify({ c: 200, d }) });
  const lineup = new Page('page', '/basket/detail').own(new LqLineupController(1));
  send('keyData', { homePlayerInfo: { points: { playerName: '叶野', points: 20 } } });
  send('detail', { appMatchScore: {}, statusId: 2 });
  backend.trouble.always(`${path}/player/technic`, { silent: true });
  void lineup.reload();
  await vi.waitFor(() => expect(lineup.phase).toBe('ready'));
  expect(lineup.knowsPlayers).toBe(false);
});
