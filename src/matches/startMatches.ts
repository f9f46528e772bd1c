import { answerInProcess } from '../../backend/inProcess';
import { container } from '../core/Container';
import { loads } from '../core/Load';
import { preferences } from '../platform/preferences';
import { ResourceEntity } from '../resources/ResourceEntity';
import { LocalStore } from '../server/LocalStore';
import { LeagueCacheService } from './LeagueCacheService';
import { type ListTab, listTabs } from './list/ListTab';
import { daysName } from './list/shownList';
import { MatchSettingsService } from './settings/MatchSettingsService';
import { basketballLists } from './sports/basketballLists';
import { footballLists } from './sports/footballLists';
import type { ListKind } from './sports/MatchSport';

const hotList = new ResourceEntity({ title: '热门', content: 'hot' });
const tabs = [footballLists, basketballLists].flatMap(sport => listTabs(sport, [hotList]));

export const tabOf = (prefix: 'Zq' | 'Lq', kind: ListKind): ListTab =>
  tabs.find(tab => tab.sport.prefix === prefix && tab.kind === kind)!;

/** For tests: a back end of their own, the services that the match lists ask, and no list yet. */
export function startMatches() {
  const backend = answerInProcess();
  preferences.open(null);
  loads.user = () => LocalStore.loginAuth?.userId;
  forgetLists();
  container.remove('MatchSettingsService');
  container.put('MatchSettingsService', () => new MatchSettingsService());
  container.remove('LeagueCacheService');
  container.put('LeagueCacheService', () => new LeagueCacheService());
  return backend;
}

/** What is left of the lists when the app starts again. */
export function forgetLists() {
  for (const tab of tabs) {
    const { prefix } = tab.sport;
    const name = daysName(tab);
    if (name) container.remove(name);
    container.remove(`${prefix}LeagueFilterController`, tab.tag);
    container.remove(`${prefix}MatchListController`, tab.tag);
    container.remove(`${prefix}FocusListController`);
  }
}
