import { expect, test, vi } from 'vitest';
import { refreshed } from '../kit/list/refreshed';
import { FeatureSwitches } from '../resources/FeatureSwitches';
import { WsHub } from '../server/WsHub';
import { followDevice } from './followDevice';
import { consent } from './launch/consent';

test('only who has consented to the privacy terms loads more than the news, and stays connected for live events', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('document', Object.assign(new EventTarget(), { visibilityState: 'visible' }));
  vi.stubGlobal('addEventListener', () => {});
  vi.stubGlobal('navigator', { onLine: true });
  const load = vi.spyOn(FeatureSwitches, 'init').mockResolvedValue(true);
  const connect = vi.spyOn(WsHub, 'reconnect').mockReturnValue();
  followDevice();
  const pullAndStay = async () => {
    refreshed.send();
    await vi.advanceTimersByTimeAsync(5 * 60_000);
    return [load.mock.calls.length, connect.mock.calls.length];
  };
  expect(await pullAndStay()).toEqual([0, 0]);
  consent.agreePrivacy = true;
  expect(await pullAndStay()).toEqual([1, 1]);
});
