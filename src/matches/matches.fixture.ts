import { answerInProcess } from '../../backend/inProcess';
import { container } from '../core/Container';
import { loads } from '../core/Load';
import { preferences } from '../platform/preferences';
import { ResourceEntity } from '../resources/ResourceEntity';
import { LocalStore } from '../server/LocalStore';
import { LeagueCacheService } from './LeagueCacheService';
import { SportTabs } from './list/SportTabs';
import { MatchSettingsService } from './settings/MatchSettingsService';
import { basketballLists } from './sports/basketballLists';
import { footballLists } from './sports/footballLists';

/** A back end of their own, and the services that the match lists ask. */
export function startMatches() {
  const backend = answerInProcess();
  preferences.open(null);
  loads.user = () => LocalStore.loginAuth?.userId;
  container.remove('MatchSettingsService');
  container.put('MatchSettingsService', () => new MatchSettingsService());
  container.remove('LeagueCacheService');
  container.put('LeagueCacheService', () => new LeagueCacheService());
  return backend;
}

/** The lists as the app finds them when it starts, with a hot one in each sport. */
export function openLists() {
  const lists = { zq: new SportTabs(footballLists), lq: new SportTabs(basketballLists) };
  for (const tabs of Object.values(lists)) tabs.addHotLists([new ResourceEntity({ title: '热门', content: 'hot' })]);
  return lists;
}
