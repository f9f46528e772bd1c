import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { PagedList } from '../core/PagedList';
import { emptyPage } from '../core/readRows';
import { resourceList, resourcesIn } from '../resources/resourceList';
import { NewsApi } from './NewsApi';

/** The settings of a channel, once its resources are there. */
export const channelConfig = (channel: string) =>
  resourcesIn(channel).find(entry => entry.button === 'config')?.configFromContent;

/** The news class of a channel. */
export const newsClassOf = (channel: string) => channelConfig(channel)?.infoClassId ?? null;

/** Asks for the settings of a channel that are missing or old, and tells whether there are any: old ones do. */
export async function knowsChannel(channel: string) {
  const settings = resourceList(channel);
  await settings.look();
  return settings.phase === 'ready';
}

/** The news of a channel, whose resources name the news class. */
export const newsFeed = (channel: string) => new PagedList((page, how) => getNews(channel, page, how));

export async function getNews(channel: string, page: number, how: How) {
  if (!(await knowsChannel(channel))) return new Failure();
  const classId = newsClassOf(channel);
  return classId === null ? emptyPage : NewsApi.getNewsList(classId, page, how);
}
