import { expect, test } from 'vitest';
import { footballAnalysis, priceOf } from './footballAnalysis';
import { PastMatches } from './PastMatches';
import { Standings } from './Standings';
import { ZqHistoryMatchEntity } from './ZqAnalyseDataEntity';
import { ZqMatchStandingEntity } from './ZqMatchStandingEntity';

const [home, guest, other] = [1, 2, 3];
const [league, cup] = [10, 20];
const current = { homeId: home, guestId: guest, leagueId: league };

const played = (homeId: number, guestId: number, row: object = {}) =>
  new ZqHistoryMatchEntity({ homeId, guestId, leagueId: league, ...row });

const pastOf = (kind: 'vs' | 'home' | 'guest', rows: readonly ZqHistoryMatchEntity[]) =>
  new PastMatches(
    kind,
    () => current,
    () => rows,
  );

test.each([
  ['vs', [played(home, guest), played(guest, home)], [0]],
  ['home', [played(other, home), played(home, other)], [1]],
  ['guest', [played(other, guest), played(guest, other)], [0]],
] as const)('leaves matches of %s with the same sides at home', (kind, rows, left) => {
  const list = pastOf(kind, rows);
  list.toggle('sameHome');
  expect(list.rows).toEqual(left.map(i => rows[i]));
  list.toggle('sameHome');
  expect(list.rows).toEqual(rows);
});

test('counts the matches that have passed the filters', () => {
  const rows = Array.from({ length: 30 }, (_, i) => played(home, other, { id: i, leagueId: i % 2 ? league : cup }));
  const list = pastOf('home', rows);
  expect(list.rows.length).toBe(10);
  list.toggle('sameLeague');
  list.choose('countIndex', 0);
  expect(list.rows.map(({ id }) => id)).toEqual([1, 3, 5, 7, 9, 11]);
  list.choose('countIndex', 2);
  expect(list.rows.length).toBe(15);
});

test('adds up what a team has done, from its own side', () => {
  const rows = [
    played(other, guest, { homeScore: 1, guestScore: 3, win: 3, ah1Win: 3, sb1Win: 3 }),
    played(guest, other, { homeScore: 0, guestScore: 1, win: 0, ah1Win: 1, sb1Win: 0 }),
    played(guest, other),
  ];
  expect(footballAnalysis.figures(pastOf('guest', rows))).toEqual([
    { value: '3/2', note: '进球/失球' },
    { label: '胜率', value: '33%', note: '1胜0平2负' },
    { label: '赢率', value: '50%', note: '1赢1走0输' },
    { label: '大', value: '50%', note: '1大0走1小' },
  ]);
  expect(footballAnalysis.figures(pastOf('vs', [])).map(({ value }) => value)).toEqual(['0/0', '0%', '0%', '0%']);
});

test.each([
  ['a win at home', { win: 3, homeId: home }, '2.1'],
  ['a win away', { win: 3, homeId: other }, '3.4'],
  ['a defeat at home', { win: 0, homeId: home }, '3.4'],
  ['a draw', { win: 1, homeId: home }, '3.2'],
  ['a match without odds', { win: 3, homeId: home, odds1Win: null }, null],
  ['a match without a result', { homeId: home }, null],
])('tells what was paid for %s', (_, row, price) => {
  const match = new ZqHistoryMatchEntity({ odds1Win: 3, odds1W: '2.1', odds1D: '3.2', odds1L: '3.4', ...row });
  expect(priceOf(match, 1, home)).toBe(price);
});

const row = (sourceleagueId: number, type = 1) => ({ sourceleagueId, type, leagueName: '超级联赛' });

test.each([
  ['the cup of the match', { standingCupList2: [row(league)], standingList1: [row(cup)] }, 0],
  ['the league, if the cup is another one', { standingCupList1: [row(cup)], standingList1: [row(league)] }, 1],
  ['a cup without a league', { standingCupList1: [row(cup)] }, 0],
])('shows the table of %s, until the user chooses', (_, json, type) => {
  const standing = new ZqMatchStandingEntity(json);
  const standings = new Standings(
    () => standing,
    () => league,
  );
  expect(standings.pointType).toBe(type);
  standings.changePointType(1 - type);
  expect(standings.pointType).toBe(1 - type);
});

test('keeps the name of a league table in which nobody has played away', () => {
  const standing = new ZqMatchStandingEntity({ standingList1: [row(league), row(league, 3)], standingList2: [] });
  const standings = new Standings(
    () => standing,
    () => league,
  );
  standings.changeLeagueType(2, 'home');
  expect(standings.tableOf('home')).toMatchObject({ first: { leagueName: '超级联赛' }, rows: [] });
  expect(standings.tableOf('guest')).toBeNull();
});
