import { rowsOf } from '../core/readRows';
import { ask } from '../server/ask';
import { ResourceEntity } from './ResourceEntity';

/** What the server configures in the app. */
export const AppApi = {
  getAppList: (key: string, options?: { receiveTimeout: number }) =>
    ask('/resource/app-do/list', rowsOf(ResourceEntity), { id: key }, options),
};
