import { beforeEach, expect, test } from 'vitest';
import { container } from '../../core/Container';
import type { ListKind } from '../sports/MatchSport';
import { forgetLists, startMatches, tabOf } from '../startMatches';
import { filterOf } from './LeagueFilterController';

const kinds = ['focus', 'hot', 'all', 'begin', 'schedule', 'end'] as const;

const filters = (prefix: 'Zq' | 'Lq') => kinds.map(kind => filterOf(tabOf(prefix, kind)));
const followers = (prefix: 'Zq' | 'Lq') =>
  kinds.filter(kind => filterOf(tabOf(prefix, kind)).quickFilter === 'qingbao').join(' ');

beforeEach(() => void startMatches());

test.each<['Zq' | 'Lq', ListKind, string]>([
  ['Zq', 'hot', 'hot all begin schedule end'],
  ['Zq', 'all', 'all begin schedule end'],
  ['Zq', 'begin', 'begin schedule end'],
  ['Zq', 'end', 'begin schedule end'],
  ['Lq', 'hot', 'hot all begin schedule end'],
  ['Lq', 'begin', 'all begin schedule end'],
  ['Lq', 'schedule', 'all begin schedule end'],
])('%s: a quick filter picked on the list %s reaches %s', (prefix, kind, expected) => {
  filters('Zq');
  filters('Lq');
  filterOf(tabOf(prefix, kind)).onSelectMatchType('qingbao');
  expect(followers(prefix)).toBe(expected);
  expect(followers(prefix === 'Zq' ? 'Lq' : 'Zq')).toBe('');
});

test('nothing is shared where the setting is off', () => {
  container.find('MatchSettingsService').change(1107, 0);
  filters('Zq');
  filterOf(tabOf('Zq', 'all')).onSelectMatchType('qingbao');
  expect(followers('Zq')).toBe('all');
});

test.each<['Zq' | 'Lq', ListKind, string]>([
  ['Zq', 'all', ''],
  ['Zq', 'begin', 'all schedule end'],
  ['Lq', 'all', 'begin schedule end'],
  ['Lq', 'schedule', ''],
])('%s: the return of the list %s to the default leaves %s as they were', (prefix, kind, expected) => {
  filters(prefix);
  filterOf(tabOf(prefix, 'all')).onSelectMatchType('qingbao');
  filterOf(tabOf(prefix, kind)).onSelectDefaultMatch();
  expect(followers(prefix)).toBe(expected);
});

test('a list that is shown for the first time takes over the quick filter of all matches, and only then', () => {
  const all = filterOf(tabOf('Zq', 'all'));
  all.onSelectMatchType('jingcai');
  const begin = filterOf(tabOf('Zq', 'begin'));
  expect([begin.quickFilter, filterOf(tabOf('Zq', 'hot')).quickFilter]).toEqual(['jingcai', 'all']);

  begin.onSelectMatchType('yiji');
  expect([all.quickFilter, filterOf(tabOf('Zq', 'begin')).quickFilter]).toEqual(['jingcai', 'yiji']);
});

test('the filter of all matches survives a restart, and the others follow it', () => {
  filterOf(tabOf('Lq', 'all')).onSelectMatchType('guandian');
  forgetLists();
  expect(filterOf(tabOf('Lq', 'end')).quickFilter).toBe('guandian');
});
