import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../../backend/inProcess';
import { logins } from '../../../account/User';
import { Loaded } from '../../../core/Loaded';
import { overlay } from '../../../core/ToastUtils';
import { LocalStore } from '../../../server/LocalStore';
import { LoginAuth } from '../../../server/LoginAuth';
import { LeagueChannelEntity } from '../../LeagueChannelEntity';
import { DataCentreApi } from '../DataCentreApi';
import { LeagueChannelEditController } from './LeagueChannelEditController';

const [mine, update] = ['/data/app-do/leagueChannel', '/data/app-do/leagueChannelUpdate'];
const added = new LeagueChannelEntity({ leagueId: 1002 });

let backend: ReturnType<typeof answerInProcess>;
let editor: LeagueChannelEditController;
/** What the account has at first. */
let before: (number | null)[];

const saved = async () =>
  ((await DataCentreApi.myChannels(0, { quiet: true })) as LeagueChannelEntity[]).map(row => row.leagueId);

beforeEach(async () => {
  backend = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  before = await saved();
  editor = new LeagueChannelEditController(0, new Loaded(how => DataCentreApi.channelsAll(0, how)));
});

test('a league is added to what the account has, never in its place', async () => {
  backend.trouble.next(mine, { code: 500 });
  backend.trouble.next(mine, { code: 500, edit: () => [] });
  backend.trouble.next(mine, { edit: () => null });
  await editor.channels.look();
  await editor.addLeague(added);
  await editor.addLeague(added);
  expect([editor.mine, overlay.item?.text]).toEqual([[], '加载失败，请稍后再试']);

  await editor.addLeague(added);
  await editor.addLeague(added);
  await editor.settle();
  expect(await saved()).toEqual([...before, 1002]);
});

test('a lost save is sent again; one that fails is told, and nobody has finished yet', async () => {
  await editor.begin();
  editor.removeLeague(editor.mine[0]!);
  backend.trouble.next(update, { status: 502 });
  expect([await editor.switch(), editor.editable]).toEqual([true, false]);
  expect(await saved()).toEqual(before.slice(1));

  await editor.switch();
  backend.trouble.always(update, { code: 500 });
  expect([await editor.switch(), editor.editable, overlay.item?.text]).toEqual([false, true, '更改失败']);
});

test('the last league stays', async () => {
  await editor.channels.look();
  for (const league of editor.mine) editor.removeLeague(league);
  expect([editor.mine.length, overlay.item?.text]).toEqual([1, '我的频道至少保留一个赛事']);
});

test('guests see some leagues, and are asked to log in before they change them', async () => {
  LocalStore.loginAuth = null;
  const ask = vi.spyOn(logins, 'ask');
  await editor.channels.look();
  await editor.addLeague(added);
  await editor.switch();
  expect([editor.mine.length, editor.editable, ask.mock.calls.length]).toEqual([5, false, 2]);
});
