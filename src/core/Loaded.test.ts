import { observable, runInAction } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { Failure } from './Failure';
import { invalidate, type Load, type LoadOptions, loads } from './Load';
import { Loaded } from './Loaded';

const user = observable.box('anna');
const season = observable.box(2025);
const set = <T>(box: { set(value: T): void }, value: T) => runInAction(() => box.set(value));

let answers: ((value: string | Failure) => void)[];

const loadedOf = (options: LoadOptions) =>
  new Loaded(() => new Promise<string | Failure>(resolve => answers.push(resolve)), options);

/** What has come for anna in the season 2025. */
async function held(options: LoadOptions) {
  const loaded = loadedOf(options);
  const first = loaded.look();
  answers[0]!('first');
  await first;
  return loaded;
}

beforeEach(() => {
  answers = [];
  set(user, 'anna');
  set(season, 2025);
  loads.user = () => user.get() || null;
  return () => {
    loads.user = () => null;
  };
});

test.each<[string, LoadOptions, go: () => void, back: () => void]>([
  ['user', { personal: true }, () => set(user, 'bert'), () => set(user, 'anna')],
  ['season', { belongsTo: () => season.get() }, () => set(season, 2024), () => set(season, 2025)],
])('what belongs to a %s never shows under another, neither while that loads nor when it fails', async (...row) => {
  const [, options, go, back] = row;
  const loaded = await held(options);
  go();
  expect([loaded.phase, loaded.value, loaded.isDue]).toEqual(['loading', null, true]);
  const second = loaded.look();
  expect([loaded.phase, loaded.value]).toEqual(['loading', null]);
  answers[1]!(new Failure());
  expect(await second).toBe(false);
  expect([loaded.phase, loaded.value]).toEqual(['failed', null]);

  // It may be old by now.
  back();
  const third = loaded.look();
  expect([loaded.phase, loaded.value]).toEqual(['loading', null]);
  answers[2]!('third');
  await third;
  expect(loaded.value).toBe('third');
});

test('whoever tries again after a failure sees at once that it is on its way', async () => {
  const loaded = loadedOf({});
  const first = loaded.look();
  answers[0]!(new Failure());
  await first;
  void loaded.renew();
  expect(loaded.phase).toBe('failed');
  const retry = loaded.reload();
  expect(loaded.phase).toBe('loading');
  answers[2]!(new Failure());
  await retry;
  expect(loaded.phase).toBe('failed');
});

test.each<[LoadOptions, change: (loaded: Load) => void, isDue: boolean, isTheirs: boolean]>([
  [{}, () => set(user, 'bert'), true, false],
  [{}, loaded => loaded.outdate(), true, true],
  [{}, invalidate, false, true],
  [{ forAll: true }, () => set(user, 'bert'), false, true],
  [{ forAll: true }, loaded => loaded.outdate(), true, true],
  [{ personal: 'partly' }, invalidate, true, true],
])(
  'what is not all the user’s stays until the answer to the next question comes: %j',
  async (options, change, isDue, isTheirs) => {
    const loaded = await held(options);
    change(loaded);
    expect([loaded.value, loaded.isDue, loaded.isTheirs]).toEqual(['first', isDue, isTheirs]);
  },
);

test.each([
  ['anna', null],
  ['', 'first'],
])('what is partly the user’s own, and was asked for by "%s", leaves %j for the next one', async (before, left) => {
  set(user, before);
  const loaded = await held({ personal: 'partly' });
  set(user, 'bert');
  expect([loaded.value, loaded.isDue]).toEqual([left, true]);
});

test('after a purchase a new question is asked, whatever is under way, and again after a failure', async () => {
  const loaded = await held({ personal: true });
  const old = loaded.renew();
  invalidate();
  const [renewed] = [loaded.renew(), loaded.renew()];
  expect(answers).toHaveLength(3);
  answers[1]!('still locked');
  answers[2]!(new Failure());
  expect(await Promise.all([old, renewed])).toEqual([false, false]);
  expect([loaded.value, loaded.isDue]).toEqual(['first', true]);

  const again = loaded.look();
  answers[3]!('open');
  expect(await again).toBe(true);
  expect([loaded.value, loaded.isDue, await loaded.look(), answers.length]).toEqual(['open', false, true, 4]);
});

test('what was on its way for somebody who has left is not asked for the next user until it shows', async () => {
  const loaded = await held({ personal: true });
  const renewed = loaded.renew();
  set(user, 'bert');
  answers[1]!('of anna');
  expect([await renewed, loaded.phase, loaded.isDue, answers.length]).toEqual([false, 'loading', true, 2]);
});

test('an answer from before a purchase is asked for anew, though nobody looks', async () => {
  const loaded = await held({ personal: true });
  const pulled = loaded.reload();
  invalidate();
  answers[1]!('still locked');
  await expect.poll(() => answers.length).toBe(3);
  answers[2]!('open');
  expect([await pulled, loaded.value]).toEqual([true, 'open']);
});

test('nobody takes what has come for somebody else meanwhile for their own', async () => {
  const loaded = loadedOf({ personal: true });
  const first = loaded.reload();
  set(user, 'bert');
  const second = loaded.reload();
  answers[1]!('of bert');
  await second;
  set(user, 'anna');
  answers[0]!('of anna, but long ago');
  expect([await first, loaded.value]).toEqual([false, null]);
});

test('what a slow line brings is as old as its question, or it would be renewed only every other time', async () => {
  vi.useFakeTimers({ now: 0, toFake: ['Date'] });
  const loaded = loadedOf({});
  const first = loaded.look();
  vi.setSystemTime(1500);
  answers[0]!('scores');
  await first;
  expect(loaded.age).toBe(1500);
});
