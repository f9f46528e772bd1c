import { log } from '../core/log';
import { readRows } from '../core/readRows';
import { ResourceEntity } from '../resources/ResourceEntity';
import { ApiClient } from '../server/ApiClient';
import { NewsEntity } from './NewsEntity';

/** The contents of the news channels. */
export class ResourceApi {
  /** Empty when the call fails. */
  static async getResources(key: string) {
    try {
      const reply = await ApiClient.post('/resource/app-do/list', { params: { id: key } });
      return readRows(ResourceEntity, reply.d ?? []);
    } catch (error) {
      log(key, error);
      return [];
    }
  }

  /** A page of a channel's news, from page 1. */
  static async getNewsList(classId: number, page: number) {
    const params = { data: { id: classId }, page, pageSize: 20 };
    const reply = await ApiClient.post('/info/app-do/list', { params });
    return reply.ok ? readRows(NewsEntity, (reply.d as { rows?: unknown } | null)?.rows ?? []) : [];
  }
}
