import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { PagedList } from '../core/PagedList';
import { pageOf } from '../core/readRows';
import { resourceList, resourcesIn } from '../resources/resourceList';
import { ask } from '../server/ask';
import { NewsEntity } from './NewsEntity';

const pageSize = 20;

/** The news of a channel, whose resources name the news class. */
export const newsFeed = (channel: string) =>
  new PagedList((page, how) => getNews(channel, page, how), { size: pageSize });

/** The news class of a channel, once its resources are there. */
export const newsClassOf = (channel: string) =>
  resourcesIn(channel).find(entry => entry.button === 'config')?.configFromContent?.infoClassId ?? null;

async function getNews(channel: string, page: number, how: How) {
  if (!(await resourceList(channel).look())) return new Failure();
  const classId = newsClassOf(channel);
  if (classId === null) return { rows: [], sent: 0, total: 0 };
  return ask('/info/app-do/list', pageOf(NewsEntity), { data: { id: classId }, page, pageSize }, how);
}
