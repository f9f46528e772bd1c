import { Loaded } from '../core/Loaded';
import { AppApi } from './AppApi';
import type { ResourceEntity } from './ResourceEntity';

export type Resources = readonly ResourceEntity[];

/** The lists that the server writes for each user. */
const personal = new Set(['app_login']);

/** The switches, which hold for as long as the app runs: nothing comes or goes under the user's finger. */
const lasting = new Set(['channel_config', 'mode_config']);

/** For so many milliseconds, banners and tips are good. */
const lifetime = 5 * 60_000;

/** The lists that configure the app count only if the server says that all is well. */
const configuration = /^(fxlb|app_.+|match_head_.+|.+_config|navigation_theme)$/;

/** Those that fill a page count whatever it says: these, and the channels of the news, which it names itself. */
const fillsPage = (key: string) => ['app_ai', 'app_live', 'app_news_caijing'].includes(key) || !configuration.test(key);

const lists = new Map<string, Loaded<Resources>>();

/**
 * One of the server's lists of resources. It is asked for once, whoever looks at it, and again when the app comes back after
 * some minutes.
 */
export function resourceList(key: string) {
  let list = lists.get(key);
  if (!list) {
    const fetch = () => AppApi.getAppList(key, { known: list!.value ?? [], quiet: true, anyCode: fillsPage(key) });
    list = new Loaded<Resources>(fetch, personal.has(key) ? { personal: true } : { forAll: true });
    lists.set(key, list);
  }
  return list;
}

/** What is known of a list; nothing until it has come. */
export const resourcesIn = (key: string): Resources => resourceList(key).value ?? [];

/** The app has come back: what the lists held may be old. */
export function outdateResources() {
  for (const [key, list] of lists) if (!lasting.has(key) && list.age > lifetime) list.outdate();
}
