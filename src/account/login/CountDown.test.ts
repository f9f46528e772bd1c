import { beforeEach, expect, test, vi } from 'vitest';
import { CountDown } from './CountDown';

beforeEach(() => void vi.useFakeTimers());

test('counts a minute by the clock, which goes on while the phone sleeps', () => {
  const countDown = new CountDown(new AbortController().signal);
  countDown.start();
  const seconds = (passed: number) => {
    vi.advanceTimersByTime(passed);
    return countDown.seconds;
  };
  expect([seconds(999), seconds(1), seconds(9000)]).toEqual([60, 59, 50]);

  vi.setSystemTime(Date.now() + 40_000);
  expect([seconds(1000), seconds(8999), seconds(1)]).toEqual([9, 1, 0]);

  countDown.start();
  vi.setSystemTime(Date.now() - 3_600_000);
  expect([seconds(1000), seconds(9000)]).toEqual([60, 51]);
});

test('leaves no timer behind', () => {
  const closing = new AbortController();
  const countDown = new CountDown(closing.signal);
  countDown.start();
  countDown.start();
  expect(vi.getTimerCount()).toBe(1);
  closing.abort();
  countDown.start();
  expect(vi.getTimerCount()).toBe(0);
});
