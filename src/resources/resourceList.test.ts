import { observable, runInAction } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { Failure } from '../core/Failure';
import { loads } from '../core/Load';
import { AppApi } from './AppApi';
import { ResourceEntity } from './ResourceEntity';
import { outdateResources, resourceList, resourcesIn } from './resourceList';

const user = observable.box('anna');
const answer = [new ResourceEntity({ id: 1 })];

beforeEach(() => {
  loads.user = () => user.get();
  return () => {
    loads.user = () => null;
  };
});

test('a list is asked for once, again after a failure and when the app comes back after some minutes, but not for another user', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const calls = vi.spyOn(AppApi, 'getAppList').mockResolvedValueOnce(new Failure()).mockResolvedValue(answer);
  const look = () => Promise.all([resourceList('ads').look(), resourceList('ads').look()]);
  expect([await look(), resourcesIn('ads')]).toEqual([[false, false], []]);
  expect([await look(), await look(), resourcesIn('ads')]).toEqual([[true, true], [true, true], answer]);
  runInAction(() => user.set('bob'));
  await look();
  expect(calls).toHaveBeenCalledTimes(2);

  const comeBack = async (minutes: number) => {
    vi.setSystemTime(Date.now() + minutes * 60_000);
    outdateResources();
    await look();
    return calls.mock.calls.length;
  };
  expect(await comeBack(1)).toBe(2);
  // The phone's clock was set back.
  expect(await comeBack(-60)).toBe(3);
  calls.mockResolvedValue(new Failure());
  expect([await comeBack(10), resourcesIn('ads')]).toEqual([4, answer]);
});

test('the switches stay as they are for as long as the app runs', async () => {
  const calls = vi.spyOn(AppApi, 'getAppList').mockResolvedValue(answer);
  await resourceList('mode_config').look();
  calls.mockClear();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3_600_000 });
  outdateResources();
  await resourceList('mode_config').look();
  expect(calls).not.toHaveBeenCalled();
});

test.each([
  ['zuqiu', true],
  ['app_live', true],
  ['app_announce', false],
  ['match_head_zq', false],
])('whether the list %s counts under another code than 200: %s', async (key, counts) => {
  const body = JSON.stringify({ c: 500, d: [{ id: 1 }] });
  answerInProcess().trouble.next('/resource/app-do/list', { body });
  expect([await resourceList(key).look(), resourcesIn(key).length]).toEqual([counts, Number(counts)]);
});

test('what the server tells one user is gone for the next', async () => {
  vi.spyOn(AppApi, 'getAppList').mockResolvedValue(answer);
  await resourceList('app_login').look();
  expect(resourcesIn('app_login')).toEqual(answer);
  runInAction(() => user.set('carla'));
  expect(resourcesIn('app_login')).toEqual([]);
});
