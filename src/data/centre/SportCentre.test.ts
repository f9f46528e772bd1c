import { beforeEach, expect, test } from 'vitest';
import { leagueChannelsOf } from '../../../backend/data/channelAnswers';
import { answerInProcess } from '../../../backend/inProcess';
import { loads } from '../../core/Load';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { centreSports } from './CentreSport';
import { SportCentre } from './SportCentre';

const mine = '/data/app-do/leagueChannel';

let backend: ReturnType<typeof answerInProcess>;
let centre: SportCentre;

const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));
const choose = (...ids: number[]) =>
  leagueChannelsOf(backend.world.accounts.find(LocalStore.loginAuth!.token!)!).set(1, ids);
const idOnShow = () => centre.leagues[centre.index - 4]?.leagueId;

beforeEach(async () => {
  loads.user = () => LocalStore.loginAuth?.userId;
  backend = answerInProcess();
  logIn('13800000001');
  choose(1001, 1002, 1003);
  centre = new SportCentre(centreSports[0]!);
  await centre.channels.look();
});

test('a tab keeps its place whatever leagues come, and is the last one when there are fewer', async () => {
  expect([centre.titles.length, centre.titles[centre.index]]).toEqual([7, '热门']);
  centre.select(6);
  choose(1003, 1001, 1002, 1004);
  await centre.channels.reload();
  expect(idOnShow()).toBe(1002);
  choose(1004);
  await centre.channels.reload();
  expect(idOnShow()).toBe(1004);
  choose();
  await centre.channels.reload();
  expect(centre.titles[centre.index]).toBe('FIFA国家队');
});

test('the league that was tapped shows at once, and where it stands in the end', async () => {
  const shown = centre.showLeague(1002, async () => {
    expect(idOnShow()).toBe(1002);
    choose(1002, 1001, 1005);
    await centre.channels.renew();
  });
  await shown;
  expect([idOnShow(), centre.index]).toEqual([1002, 4]);

  // Whoever has gone on meanwhile stays there.
  await centre.showLeague(1005, async () => centre.select(2));
  expect(centre.index).toBe(2);
});

test('a failed reload keeps the leagues of the user, but never shows them to the next', async () => {
  const { length } = centre.titles;
  centre.select(5);
  backend.trouble.always(mine, { code: 500 });
  await centre.channels.reload();
  expect([centre.titles.length, idOnShow()]).toEqual([length, 1002]);
  logIn('13800000002');
  expect([centre.titles.length, centre.titles[centre.index]]).toEqual([4, '热门']);
  backend.trouble.clear();
  await centre.channels.look();
  expect(idOnShow()).toBe(centre.leagues[1]!.leagueId);
});
