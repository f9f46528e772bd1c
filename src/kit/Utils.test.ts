import { beforeEach, expect, test, vi } from 'vitest';
import { Utils } from './Utils';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 2, 5, 12) }));

const minute = 60_000;
const hour = 60 * minute;

test.each([
  [59_900, '59秒前'],
  [minute, '1分钟前'],
  [24 * hour - minute, '23小时前'],
  [71 * hour, '2天前'],
  [72 * hour, '03-02 12:00'],
  [-5 * minute, '0秒前'],
])('a time %i ms ago reads %s', (ago, text) => expect(Utils.formatTime(Date.now() - ago)).toBe(text));

test('shortens counts', () => {
  expect([99, 100].map(Utils.numLimit)).toEqual(['99', '99+']);
  expect([9999, 10000, 25000].map(Utils.zanNum)).toEqual(['9999', '1万+', '2万+']);
});

test('an action that fails gives null', async () => {
  expect(await Utils.tryOrNullf(async () => 5)).toBe(5);
  expect(await Utils.tryOrNullf(() => Promise.reject(new Error('no')))).toBeNull();
});
