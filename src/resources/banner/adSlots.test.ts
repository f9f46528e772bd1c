import { beforeEach, expect, test, vi } from 'vitest';
import { closeAd, closedAds, mayShowAd } from './adSlots';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-03-05T20:00') });
});

test.each([
  ['match_zq_4', ['', '', '', '', '2026-03-05T20:00:00.000'], null],
  ['match_lq_全部', null, ['', '', '', '', '2026-03-05T20:00:00.000']],
  ['match_Lq_赛果', null, ['', '', '', '', '2026-03-05T20:00:00.000']],
  ['expert_1', null, null],
])('the close of the ad %s is stored for its sport', (pageKey, football, basketball) => {
  closeAd(pageKey, 4);
  expect([closedAds.matchZqAds, closedAds.matchLqAds]).toEqual([football, basketball]);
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
