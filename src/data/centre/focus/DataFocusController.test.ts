import { beforeEach, expect, test, vi } from 'vitest';
import type { Account } from '../../../../backend/account/Accounts';
import { answerInProcess } from '../../../../backend/inProcess';
import { leagueFollows, teamFollows } from '../../../account/follows/SportFollows';
import { loads } from '../../../core/Load';
import { overlay } from '../../../core/ToastUtils';
import { LocalStore } from '../../../server/LocalStore';
import { LoginAuth } from '../../../server/LoginAuth';
import { football } from '../../../sport/Sport';
import { DataFocusController } from './DataFocusController';

const saveLeagues = '/user/usr-league-focus-do/updateFocusForUserId';

let backend: ReturnType<typeof answerInProcess>;
let me: Account;
let focus: DataFocusController;

beforeEach(async () => {
  loads.user = () => LocalStore.loginAuth?.userId;
  backend = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  me = backend.world.accounts.find(LocalStore.loginAuth.token!)!;
  for (const id of [1003, 1002, 1001]) me.leagues.add(1, id);
  for (const id of [100102, 100101]) me.teams.add(1, id);
  focus = new DataFocusController(football);
  await Promise.all([leagueFollows(1).list.reload(), teamFollows(1).list.reload()]);
});

const turn = () => focus.part.sort(focus.part.rows.toReversed());

test('the order on show is saved, and the other one that has been changed', async () => {
  focus.edit();
  turn();
  focus.show(1);
  turn();
  await focus.finish();
  expect([me.leagues.of(1), me.teams.of(1), overlay.item?.text]).toEqual([
    [1003, 1002, 1001],
    [100102, 100101],
    '更改成功',
  ]);
});

test('an order outlasts what is followed and left meanwhile, and a save that fails', async () => {
  focus.edit();
  turn();
  await leagueFollows(1).unFollow(1002);
  await leagueFollows(1).follow(1004);
  await leagueFollows(1).list.look();
  const ids = () => focus.part.rows.map(({ id }) => id);
  expect(ids()).toEqual([1004, 1003, 1001]);

  backend.trouble.next(saveLeagues, { code: 500 });
  await focus.finish();
  expect([ids(), focus.editing, overlay.item?.text]).toEqual([[1004, 1003, 1001], true, '更改失败']);
  await focus.finish();
  expect([me.leagues.of(1), focus.editing]).toEqual([[1004, 1003, 1001], false]);
});

test('nothing is sent for a list that is empty or has not come', async () => {
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000002'));
  const request = vi.spyOn(backend, 'request');
  focus.edit();
  await focus.finish();
  expect([request.mock.calls.length, focus.editing]).toEqual([0, false]);
});
