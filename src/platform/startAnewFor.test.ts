import { expect, test, vi } from 'vitest';
import { startAnewFor } from './startAnewFor';

test('starts anew only for a script that is lost for good, and not again and again', async () => {
  vi.useFakeTimers({ now: 1e12 });
  const reload = vi.fn();
  const ask = vi.fn().mockRejectedValue(new TypeError('Failed to fetch'));
  vi.stubGlobal('location', { href: '/', reload });
  vi.stubGlobal('sessionStorage', {});
  vi.stubGlobal('fetch', ask);
  const fail = (message: string) => startAnewFor(new TypeError(message));
  const lost = 'Failed to fetch dynamically imported module: /assets/HelpPage.js';

  for (let time = 0; time < 2; time++) await fail('reading a null');
  for (let time = 0; time < 2; time++) await fail(lost);
  expect(reload).not.toHaveBeenCalled();

  ask.mockResolvedValue({ ok: true });
  await fail(lost);
  await fail(lost);
  expect(reload).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(60_000);
  await fail(lost);
  expect(reload).toHaveBeenCalledTimes(2);
});
