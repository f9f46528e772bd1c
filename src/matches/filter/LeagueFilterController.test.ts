import { beforeEach, expect, test } from 'vitest';
import { container } from '../../core/Container';
import { openLists, startMatches } from '../matches.fixture';
import type { ListKind } from '../sports/MatchSport';

type Key = 'zq' | 'lq';
const kinds = ['focus', 'hot', 'all', 'begin', 'schedule', 'end'] as const;

let lists: ReturnType<typeof openLists>;
const filterOf = (sport: Key, kind: ListKind) => lists[sport].find(kind).filter;
const filters = (sport: Key) => kinds.map(kind => filterOf(sport, kind));
const followers = (sport: Key) => kinds.filter(kind => filterOf(sport, kind).quickFilter === 'qingbao').join(' ');

beforeEach(() => {
  startMatches();
  lists = openLists();
});

test.each<[Key, ListKind, string]>([
  ['zq', 'hot', 'hot all begin schedule end'],
  ['zq', 'all', 'all begin schedule end'],
  ['zq', 'begin', 'begin schedule end'],
  ['zq', 'end', 'begin schedule end'],
  ['lq', 'hot', 'hot all begin schedule end'],
  ['lq', 'begin', 'all begin schedule end'],
  ['lq', 'schedule', 'all begin schedule end'],
])('%s: a quick filter picked on the list %s reaches %s', (sport, kind, expected) => {
  filters('zq');
  filters('lq');
  filterOf(sport, kind).onSelectMatchType('qingbao');
  expect(followers(sport)).toBe(expected);
  expect(followers(sport === 'zq' ? 'lq' : 'zq')).toBe('');
});

test('nothing is shared where the setting is off', () => {
  container.find('MatchSettingsService').change(1107, 0);
  filters('zq');
  filterOf('zq', 'all').onSelectMatchType('qingbao');
  expect(followers('zq')).toBe('all');
});

test.each<[Key, ListKind, string]>([
  ['zq', 'all', ''],
  ['zq', 'begin', 'all schedule end'],
  ['lq', 'all', 'begin schedule end'],
  ['lq', 'schedule', ''],
])('%s: the return of the list %s to the default leaves %s as they were', (sport, kind, expected) => {
  filters(sport);
  filterOf(sport, 'all').onSelectMatchType('qingbao');
  filterOf(sport, kind).onSelectDefaultMatch();
  expect(followers(sport)).toBe(expected);
});

test('a list that is shown for the first time takes over the quick filter of all matches, and only then', () => {
  const all = filterOf('zq', 'all');
  all.onSelectMatchType('jingcai');
  const begin = filterOf('zq', 'begin');
  expect([begin.quickFilter, filterOf('zq', 'hot').quickFilter]).toEqual(['jingcai', 'all']);

  begin.onSelectMatchType('yiji');
  expect([all.quickFilter, filterOf('zq', 'begin').quickFilter]).toEqual(['jingcai', 'yiji']);
});

test('the filter of all matches survives a restart, and the others follow it', () => {
  filterOf('lq', 'all').onSelectMatchType('guandian');
  lists = openLists();
  expect(filterOf('lq', 'end').quickFilter).toBe('guandian');
});
