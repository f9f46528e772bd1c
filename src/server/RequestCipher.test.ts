import { expect, test, vi } from 'vitest';
import { Backend } from '../../backend/Backend';
import { stubFetch } from '../platform/fetch.fixture';
import { RequestCipher } from './RequestCipher';

test('a request for the key that gets stuck at the start does not stop all calls for good', async () => {
  vi.useFakeTimers();
  const { publicKey } = new Backend();
  let isStuck = true;
  stubFetch(() => (isStuck ? undefined : new Response(publicKey)));
  void RequestCipher.init();
  await vi.advanceTimersByTimeAsync(60_000);

  // The connection is back, and the app makes its calls.
  isStuck = false;
  const call = () => RequestCipher.longEncrypt('{}');
  expect(call).toThrow();
  await vi.advanceTimersByTimeAsync(1000);
  expect(call).not.toThrow();
});
