import { integer, listOf, record } from '../../core/record';
import { json, stored } from '../../platform/stored';
import type { MatchSport } from '../sports/MatchSport';
import {
  badgeOf,
  everything,
  type FilterChoice,
  leaguesOf,
  quickFilterOf,
  quickFilters,
  withLeagues,
} from './FilterChoice';

class FilterRecord extends record({ hideLeagueId: listOf(integer), leagueType: integer, matchType: integer }) {}

/** The filters of the lists of all matches. */
export const filters = stored({ matchAllFilterData: json(FilterRecord), basketAllFilterData: json(FilterRecord) });

/** Keeps the filter of the list of all matches for the next start. */
export function storeFilter(choice: FilterChoice, sport: MatchSport) {
  filters[sport.filterData] = new FilterRecord({
    hideLeagueId: leaguesOf(choice).hidden,
    leagueType: choice.kind,
    matchType: quickFilters.indexOf(quickFilterOf(choice, sport)),
  });
}

/** The stored filter; one that can't be read, or that the sport could not have written, counts as none. */
export function readFilter(sport: MatchSport): FilterChoice {
  const { hideLeagueId: hidden, leagueType, matchType } = filters[sport.filterData] ?? new FilterRecord();
  const quick = quickFilters[matchType ?? -1];
  // The place after the last kind stands for the first-level leagues.
  const firstLevel = leagueType === sport.filterKinds.length;
  const kind = firstLevel ? 0 : leagueType;
  if (!hidden || !quick || kind === null || !sport.filterKinds[kind]) return everything;
  const badge = badgeOf(quick);
  const choice = withLeagues({ ...everything, kind, badge }, { oneLevel: firstLevel || quick === 'yiji', hidden });
  return quickFilterOf(choice, sport) === quick ? choice : everything;
}
