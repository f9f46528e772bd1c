import { observable, runInAction } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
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

test('a list is asked for once, again after a failure and when the app comes back, but not for another user', async () => {
  const calls = vi.spyOn(AppApi, 'getAppList').mockResolvedValueOnce(new Failure()).mockResolvedValue(answer);
  const look = () => Promise.all([resourceList('ads').look(), resourceList('ads').look()]);
  expect([await look(), resourcesIn('ads')]).toEqual([[false, false], []]);
  expect([await look(), await look(), resourcesIn('ads')]).toEqual([[true, true], [true, true], answer]);
  runInAction(() => user.set('bob'));
  await look();
  expect(calls).toHaveBeenCalledTimes(2);

  outdateResources();
  expect(resourcesIn('ads')).toEqual(answer);
  calls.mockResolvedValue(new Failure());
  await look();
  expect([calls.mock.calls.length, resourcesIn('ads')]).toEqual([3, answer]);
});

test('what the server tells one user is gone for the next', async () => {
  vi.spyOn(AppApi, 'getAppList').mockResolvedValue(answer);
  await resourceList('app_login').look();
  expect(resourcesIn('app_login')).toEqual(answer);
  runInAction(() => user.set('carla'));
  expect(resourcesIn('app_login')).toEqual([]);
});
