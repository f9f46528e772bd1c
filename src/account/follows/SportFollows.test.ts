import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { leagueCalls, teamCalls } from './followCalls';
import { SportFollows } from './SportFollows';

let backend: ReturnType<typeof answerInProcess>;

const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));
const idsOf = ({ list }: SportFollows) => list.value?.map(row => row.id);

beforeEach(() => {
  backend = answerInProcess();
  logIn('13800000001');
});

test.each([
  ['leagues', leagueCalls, 1, [1001, 1002, 1003]],
  ['teams', teamCalls, 2, [200101, 200102, 200103]],
] as const)('%s are followed, put into order and left', async (_, calls, sport, [a, b, c]) => {
  const follows = new SportFollows(calls(sport));
  for (const id of [a, b, c]) expect(await follows.follow(id)).toBe(true);
  await follows.list.look();
  expect(idsOf(follows)).toEqual([c, b, a]);

  expect(await follows.sort([a, c, b])).toBe(true);
  expect(follows.list.value!.map(row => [row.id, !!row.name && !!row.logo])).toEqual([a, c, b].map(id => [id, true]));

  expect(await follows.unFollow(c)).toBe(true);
  await follows.list.look();
  expect(idsOf(follows)).toEqual([a, b]);
  expect(await follows.sort([])).toBe(false);
});

test('a choice counts over older records, for this user only, until a newer list says otherwise', async () => {
  const follows = new SportFollows(leagueCalls(1));
  await follows.follow(1001);
  await follows.unFollow(1002);
  const shown = () => [follows.isFollowed(1001, false), follows.isFollowed(1002, true), follows.isFollowed(1003, true)];
  expect(shown()).toEqual([true, false, true]);
  logIn('13800000002');
  expect(shown()).toEqual([false, true, true]);

  logIn('13800000001');
  // On another phone.
  const me = backend.world.accounts.find(LocalStore.loginAuth!.token!)!;
  me.leagues.remove(1, 1001);
  me.leagues.add(1, 1002);
  expect(shown()).toEqual([true, false, true]);
  await follows.list.reload();
  expect(shown()).toEqual([false, true, true]);
});

test('what no record tells is looked up in the list, and so is what has become of a choice whose reply gets lost', async () => {
  const follows = new SportFollows(teamCalls(2));
  backend.world.accounts.find(LocalStore.loginAuth!.token!)!.teams.add(2, 200101);
  expect(follows.isFollowed(200101)).toBe(false);
  await follows.list.reload();
  expect(follows.isFollowed(200101)).toBe(true);
  // A refusal says nothing of what they follow.
  backend.trouble.next('/user/usr-team-focus-do/myTeamFocusList', { body: '{"c":500,"d":[]}' });
  await follows.list.reload();
  expect(follows.isFollowed(200101)).toBe(true);
  const choose = async (trouble: object) => {
    backend.trouble.always('/user/usr-team-focus-do/teamFocusUpdate', trouble);
    const outcomes = [await follows.unFollow(200101), await follows.follow(200102)];
    return [...outcomes, follows.isFollowed(200101), follows.isFollowed(200102)];
  };
  const refused = expect.objectContaining({ code: 500 });
  expect(await choose({ code: 500 })).toEqual([refused, refused, true, false]);
  expect(await choose({ code: 500, status: 502 })).toEqual([false, false, true, false]);
  expect(await choose({ status: 502 })).toEqual([true, true, false, true]);
});
