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

/** The news of a channel, whose resources name the news class. */
export const newsFeed = (channel: string) => new PagedList((page, how) => getNews(channel, page, how));

export async function getNews(channel: string, page: number, how: How) {
  const settings = resourceList(channel);
  await settings.look();
  // Old ones do: the class of a channel stays.
  if (settings.phase !== 'ready') return new Failure();
  const classId = newsClassOf(channel);
  return classId === null ? emptyPage : NewsApi.getNewsList(classId, page, how);
}
