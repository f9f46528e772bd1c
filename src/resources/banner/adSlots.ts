import { differenceInHours } from 'date-fns';
import { readTime, storedTime } from '../../core/DateFormatUtils';
import { stored, texts } from '../../platform/stored';

/** When the user closed the ads of the match lists, slot by slot; the empty text for never. */
export const closedAds = stored({ matchZqAds: texts, matchLqAds: texts });

/** Whether a match list may show the ad of a slot: not for a day after the user has closed it. */
export function mayShowAd(closed: readonly string[] | null, slot: number) {
  const time = closed?.[slot];
  // A text that is no time gives NaN hours.
  return !time || !(differenceInHours(new Date(), readTime(time)) <= 24);
}

/** Remembers that the user closed the ad of a match list. The keys of basketball are spelt in two ways. */
export function closeAd(pageKey: string, slot: number) {
  const key = pageKey.toLowerCase();
  const now = storedTime(new Date());
  const list = key.includes('match_zq') ? 'matchZqAds' : key.includes('match_lq') ? 'matchLqAds' : null;
  if (list) closedAds[list] = Array.from({ length: 5 }, (_, i) => (i === slot ? now : (closedAds[list]?.[i] ?? '')));
}
