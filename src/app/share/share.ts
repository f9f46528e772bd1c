import { log } from '../../core/log';
import { fillAddress } from '../../kit/fillAddress';
import { imagePath } from '../../kit/imagePath';
import { isWebAddress } from '../../platform/browser';
import { fetchPicture } from '../../platform/fetchPicture';
import { settings } from '../../platform/settings';
import { ShareEntity } from './ShareEntity';

/** Reads what to share: a record, its JSON, or that as a text. Anything else stands for our web site as a whole. */
export function readShare(args: unknown) {
  try {
    if (args instanceof ShareEntity) return args;
    return new ShareEntity(typeof args === 'string' ? JSON.parse(args) : (args ?? null));
  } catch (error) {
    log('nothing to share', error);
    return null;
  }
}

/** The address to share. It never holds a token. */
export function shareLink(url: string | null | undefined, userId: string) {
  const path = url ?? '';
  return fillAddress(isWebAddress(path) ? path : settings.siteUrl + path, userId, '');
}

/** The picture that is sent along: the app's own when there is no other. */
export async function shareThumb(logo: string | null | undefined) {
  const own = imagePath('vtl_logo.png');
  return fetchPicture(logo || own).catch(() => fetchPicture(own));
}
