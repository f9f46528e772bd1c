import { expect, test, vi } from 'vitest';
import { loadScript } from './loadScript';

test('tries again until the script is there or nobody needs it any more', async () => {
  vi.useFakeTimers();
  const load = vi.fn().mockRejectedValue(new TypeError('Failed to fetch'));
  const leaving = new AbortController();
  const abandoned = expect(loadScript(load, leaving.signal)).rejects.toThrow('abort');
  await vi.advanceTimersByTimeAsync(10_000);
  leaving.abort();
  await vi.advanceTimersByTimeAsync(2000);
  await abandoned;

  const loaded = loadScript(load);
  await vi.advanceTimersByTimeAsync(10_000);
  load.mockResolvedValue('module');
  await vi.advanceTimersByTimeAsync(2000);
  expect(await loaded).toBe('module');
});
