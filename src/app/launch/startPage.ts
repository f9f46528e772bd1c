import { log } from '../../core/log';
import type { ResourceEntity } from '../../resources/ResourceEntity';

/** The web page that the server wants at the start, or null when its entry is unreadable. */
export function startPage(entry: ResourceEntity | null) {
  try {
    if (!entry?.href) return null;
    return { url: entry.href, inApp: JSON.parse(entry.content ?? '').inApp === 1 };
  } catch (error) {
    log('start page', error);
    return null;
  }
}
