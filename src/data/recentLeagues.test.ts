/*
 * Checks what is remembered of the leagues and match tabs opened last.
 */
import { expect, test } from 'vitest';
import { openedTabs, rememberTab } from '../match/openedTabs';
import { LeagueItemEntity } from './LeagueItemEntity';
import { recentLeagues, rememberLeague } from './recentLeagues';

test('the leagues opened last are nine, each once', () => {
  // Ten leagues push out 0, and 5 coming again keeps its place.
  for (const id of [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 5]) rememberLeague(new LeagueItemEntity({ id }), 'zqRecent');
  expect(recentLeagues.zqRecent?.map(league => league.id)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9]);
  expect(recentLeagues.lqRecent).toBeNull();
});

test('an opened tab is remembered for the newest hundred matches', () => {
  for (let id = 0; id < 103; id++) rememberTab('方案', String(id));
  // From `2` to `102` there are 101 ids, so the repeated `50` adds none.
  rememberTab('方案', '50');
  expect([openedTabs.方案?.length, openedTabs.方案?.[0], openedTabs.情报]).toEqual([101, '2', null]);
});
