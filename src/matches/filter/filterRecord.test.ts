import { expect, test } from 'vitest';
import { preferences } from '../../platform/preferences';
import { basketballLists } from '../sports/basketballLists';
import { footballLists } from '../sports/footballLists';
import { everything, type QuickFilter, quickFilters, withLeague, withQuickFilter } from './FilterChoice';
import { filters, readFilter, storeFilter } from './filterRecord';

test('every quick filter survives a restart, each sport for itself', () => {
  for (const sport of [footballLists, basketballLists]) {
    for (const quick of quickFilters) {
      const choice = withLeague(withQuickFilter(everything, quick, sport), 12, false);
      storeFilter(choice, sport);
      expect(readFilter(sport)).toEqual(choice);
    }
  }
  storeFilter(everything, footballLists);
  expect(readFilter(basketballLists)).not.toEqual(everything);
});

test('the record names the kind, the quick filter and the hidden leagues', () => {
  storeFilter(withLeague(withQuickFilter(everything, 'guandian', footballLists), 12, false), footballLists);
  expect(filters.matchAllFilterData?.toJson()).toEqual({ hideLeagueId: [12], leagueType: 0, matchType: 4 });
});

test.each<[object, number, QuickFilter | null]>([
  [{ hideLeagueId: [12], leagueType: 2, matchType: 0 }, 2, 'all'],
  [{ hideLeagueId: [], leagueType: 4, matchType: 1 }, 0, 'yiji'],
  // A basketball filter for the lottery, which an earlier version left here.
  [{ hideLeagueId: [], leagueType: 2, matchType: 2 }, 0, null],
  [{ hideLeagueId: [], leagueType: 5, matchType: 0 }, 0, null],
  [{ hideLeagueId: [], leagueType: 0, matchType: quickFilters.length }, 0, null],
  [{ hideLeagueId: ['12'], leagueType: 0, matchType: 0 }, 0, null],
  [{ leagueType: 0, matchType: 0 }, 0, null],
  [{}, 0, null],
])('%j is read as kind %i and %s', (record, kind, quick) => {
  preferences.set('matchAllFilterData', JSON.stringify(record));
  const choice = readFilter(footballLists);
  if (quick === null) expect(choice).toBe(everything);
  else expect(choice).toMatchObject({ kind, badge: null, leagues: { [kind]: { oneLevel: quick === 'yiji' } } });
});
