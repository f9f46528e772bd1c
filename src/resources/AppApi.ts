import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ask } from '../server/ask';
import { CommonHeader } from '../server/CommonHeader';
import { AppVersionEntity } from './AppVersionEntity';
import { ResourceEntity } from './ResourceEntity';

interface ListOptions extends How {
  known?: readonly ResourceEntity[];
  receiveTimeout?: number;
  anyCode?: boolean;
}

/** What the server configures in the app. */
export const AppApi = {
  /** Whoever wants to know what stands in a list finds it with `resourceList`. */
  getAppList: (key: string, options: ListOptions) =>
    ask('/resource/app-do/list', rowsOf(ResourceEntity, options.known), { id: key }, options),

  /** The newest version, for a phone with this one. */
  checkUpdate(version: string, how: How) {
    const params = { appId: 'mrv-an', channelId: CommonHeader.toJson().channel, version };
    return ask('/resource/app-do/version', AppVersionEntity, params, { ...how, anyCode: true });
  },
};
