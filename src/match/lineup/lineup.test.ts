import { expect, test } from 'vitest';
import { ZqMatchEventEntity } from '../ZqMatchEventEntity';
import { ageAndWorth } from './ageAndWorth';
import { markPlayers } from './markPlayers';
import { pitchRows } from './pitchRows';
import { lineups } from './ZqLineupEntity';

const event = (kind: number, playerId: string | null, playerId2: string | null = null) =>
  new ZqMatchEventEntity({ kind, playerId, playerId2, eventTime: '63' });

test('marks what each player did, and leaves out only what names nobody', () => {
  const marks = markPlayers([
    event(3, '100'),
    event(49, null),
    event(11, '200', '100'),
    event(11, '300', '0'),
    event(1, '300'),
    event(2, '200'),
    event(37, '400'),
  ]);
  expect(Object.fromEntries(marks)).toEqual({
    100: { card: 3, change: 111, minute: '63' },
    200: { change: 110, minute: '63', card: 2 },
    300: { change: 110, minute: '63', goal: 1 },
    400: {},
  });
});

test.each([
  ['433', 11, [1, 4, 3, 3]],
  ['41212', 11, [1, 4, 1, 2, 1, 2]],
  [null, 11, [1, 4, 4, 2]],
  ['43', 10, [1, 4, 3, 2]],
  ['433', 8, [1, 4, 3, 3]],
])('puts the formation %s of %i players into rows', (formation, players, sizes) => {
  const rows = pitchRows(formation, players);
  expect(rows.map(row => row.length)).toEqual(sizes);
  expect(rows.flat()).toEqual(rows.flat().map((_, i) => i));
});

test.each([
  [27, '35000', '平均27岁 3.5亿英镑'],
  [24, '12345', '平均24岁 1.23亿英镑'],
  [0, '20000', '2.0亿英镑'],
  [0, '8650.5', '8650万英镑'],
  [26, '0', '平均26岁'],
  [null, null, ''],
])('tells the age %s and the worth %s', (age, worth, text) => expect(ageAndWorth(age, worth)).toBe(text));

test('a team without an earlier match still has its lineup', () => {
  const player = { playerId: '1', nameCn: '林浩' };
  expect(lineups({ homeLineup: [player] }, 'lineup')[1].homeLineup![0]!.name).toBe('林浩');
  const [previous, current] = lineups({ homeLineup: [], prevMessage: { homeLineup: [player] } }, 'lineup');
  expect([previous?.isPrevious, current.isPrevious]).toEqual([true, false]);
});
