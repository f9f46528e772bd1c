import { log } from '../../core/log';
import { integer, listOf, record } from '../../core/record';
import { LocalStore } from '../../server/LocalStore';
import type { MatchSport } from '../sports/MatchSport';
import { everything, type FilterChoice, leaguesOf, quickFilterOf, quickFilters, withLeagues } from './FilterChoice';

class FilterRecord extends record({ hideLeagueId: listOf(integer), leagueType: integer, matchType: integer }) {}

/** Keeps the filter of the list of all matches for the next start. */
export function storeFilter(choice: FilterChoice, sport: MatchSport) {
  LocalStore[sport.filterData] = {
    hideLeagueId: leaguesOf(choice).hidden,
    leagueType: choice.kind,
    matchType: quickFilters.indexOf(quickFilterOf(choice, sport)),
  };
}

/** The stored filter; one that can't be read, or that the sport could not have written, counts as none. */
export function readFilter(sport: MatchSport): FilterChoice {
  try {
    const { hideLeagueId: hidden, leagueType, matchType } = new FilterRecord(LocalStore[sport.filterData] ?? {});
    const quick = quickFilters[matchType ?? -1];
    // The place after the last kind stands for the first-level leagues.
    const firstLevel = leagueType === sport.filterKinds.length;
    const kind = firstLevel ? 0 : leagueType;
    if (!hidden || !quick || kind === null || !sport.filterKinds[kind]) return everything;
    const badge = quick === 'qingbao' || quick === 'guandian' ? quick : null;
    const choice = withLeagues({ ...everything, kind, badge }, { oneLevel: firstLevel || quick === 'yiji', hidden });
    return quickFilterOf(choice, sport) === quick ? choice : everything;
  } catch (error) {
    log('stored filter', error);
    return everything;
  }
}
