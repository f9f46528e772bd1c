import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { Loaded } from '../core/Loaded';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { PersonFocus } from './PersonFocus';

let backend: ReturnType<typeof answerInProcess>;

const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));

beforeEach(() => {
  backend = answerInProcess();
  logIn('13800000001');
});

test('a choice counts wherever the person appears, whatever older records say, but for this user only', async () => {
  expect(await PersonFocus.focus({ userId: '7', expertId: '70' })).toBe(true);
  expect(await PersonFocus.unFocus({ expertId: '8' })).toBe(true);
  const shown = () => [
    PersonFocus.isFocus({ userId: '7' }, 0),
    PersonFocus.isFocus({ expertId: '70' }, 0),
    PersonFocus.isFocus({ userId: '8' }, 1),
    PersonFocus.isFocus({ userId: '9' }, 1),
  ];
  expect(shown()).toEqual([true, true, false, true]);
  expect([...backend.world.accounts.find(LocalStore.loginAuth!.token!)!.people]).toEqual(['7', '70']);

  logIn('13800000002');
  expect(shown()).toEqual([false, false, true, true]);
});

test('an id stands for the other one that a page has named with it', async () => {
  await PersonFocus.focus({ expertId: '30' });
  PersonFocus.isFocus({ userId: '3', expertId: '30' }, 0);
  expect(PersonFocus.isFocus({ userId: '3' }, 0)).toBe(true);
  await PersonFocus.unFocus({ userId: '3' });
  expect(PersonFocus.isFocus({ expertId: '30' }, 1)).toBe(false);
});

test('who is followed by one id and left by the other is what newer records say', async () => {
  await PersonFocus.focus({ userId: '40' });
  await PersonFocus.focus({ userId: '41' });
  await PersonFocus.unFocus({ expertId: '400' });
  expect([40, 41].map((id, focus) => PersonFocus.isFocus({ userId: String(id) }, focus))).toEqual([false, true]);
  expect(PersonFocus.isFocus({ expertId: '400' }, 1)).toBe(false);
});

test.each([
  ['refused', { code: 500 }, 500],
  ['lost', { status: 502 }, null],
])('a choice that is %s leaves it to the records, and brings those anew that may be old', async (_, trouble, code) => {
  const kinds = [{ personal: true, steady: true }, {}, { forAll: true }];
  const [people, article, rules] = kinds.map(options => new Loaded(async () => 1, options));
  for (const load of [people!, article!, rules!]) await load.look();
  await PersonFocus.focus({ userId: '5' });
  backend.trouble.always('/user/app-user-focus/unbind', trouble);
  expect(await PersonFocus.unFocus({ userId: '5' })).toMatchObject({ code });
  const isLost = code === null;
  expect([people!.isDue, article!.isDue, rules!.isDue]).toEqual([isLost, isLost, false]);
  expect(PersonFocus.isFocus({ userId: '5' }, 0)).toBe(!isLost);
});
