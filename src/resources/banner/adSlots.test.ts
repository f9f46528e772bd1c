import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LocalStore } from '../../server/LocalStore';
import { closeAd, mayShowAd } from './adSlots';

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date('2026-03-05T20:00') });
  await LocalStore.initSp();
});
afterEach(() => vi.useRealTimers());

test.each([
  ['match_zq_4', ['', '', '', '', '2026-03-05T20:00:00.000'], ['', '', '', '', '']],
  ['match_lq_全部', ['', '', '', '', ''], ['', '', '', '', '2026-03-05T20:00:00.000']],
  ['match_Lq_赛果', ['', '', '', '', ''], ['', '', '', '', '2026-03-05T20:00:00.000']],
  ['expert_1', ['', '', '', '', ''], ['', '', '', '', '']],
])('the close of the ad %s is stored for its sport', (pageKey, football, basketball) => {
  closeAd(pageKey, 4);
  expect([LocalStore.matchZqAds, LocalStore.matchLqAds]).toEqual([football, basketball]);
});

test.each([
  ['', true],
  ['2026-03-05T19:59:00.000', false],
  ['2026-03-04T19:01:00.000', false],
  ['2026-03-04T19:00:00.000', true],
  ['unreadable', true],
])('an ad closed at "%s" may show: %s', (closed, shows) => {
  expect(mayShowAd([closed], 0)).toBe(shows);
});
