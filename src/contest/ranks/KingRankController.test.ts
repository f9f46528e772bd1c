import { expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { KingRankController } from './KingRankController';

const path = '/activity/app-ag-match/rank/list';

async function open(index?: string, selected = 'B') {
  const backend = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  const asked: unknown[] = [];
  backend.answers[path] = params => {
    const data = params.object('data');
    asked.push([data.text('time'), data.integer('type')]);
    return { days: ['A', 'B', 'C'].map(day => ({ day, day1: `${day}1`, selected: day === selected })), list: [] };
  };
  const rank = new KingRankController(null, index);
  await rank.list.look();
  return { rank, asked, label: () => rank.periods[rank.index]?.label };
}

test.each([
  [undefined, 'B', 'B'],
  [undefined, '', 'A'],
  ['0', 'B', 'B'],
  ['2', 'B', 'C'],
  ['3', 'B', 'B'],
  ['last', 'B', 'B'],
])('with the index %s, where "%s" is selected, a rank opens on %s', async (index, selected, expected) => {
  const { label } = await open(index, selected);
  expect(label()).toBe(expected);
});

test('the server names the periods first, and a chosen one stays with its rows', async () => {
  const { rank, asked, label } = await open();
  rank.show(2);
  const { rows } = rank.periods[2]!;
  await rows.look();
  await rank.list.renew();
  expect([label(), rank.periods[2]!.rows]).toEqual(['C', rows]);
  expect(asked).toEqual([
    ['', 0],
    ['C1', 0],
    ['', 0],
  ]);
});
