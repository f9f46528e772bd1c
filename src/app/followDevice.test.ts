import { expect, test, vi } from 'vitest';
import { refreshed } from '../kit/list/refreshed';
import { FeatureSwitches } from '../resources/FeatureSwitches';
import { followDevice } from './followDevice';
import { consent } from './launch/consent';

test('who has not consented to the privacy terms pulls the news alone', async () => {
  vi.stubGlobal('document', new EventTarget());
  vi.stubGlobal('addEventListener', () => {});
  vi.stubGlobal('navigator', { onLine: true });
  const load = vi.spyOn(FeatureSwitches, 'init').mockResolvedValue(true);
  followDevice();
  refreshed.send();
  await Promise.resolve();
  expect(load).not.toHaveBeenCalled();
  consent.agreePrivacy = true;
  refreshed.send();
  await Promise.resolve();
  expect(load).toHaveBeenCalledTimes(1);
});
