import { differenceInHours } from 'date-fns';
import { readTime, storedTime } from '../../core/DateFormatUtils';
import { LocalStore } from '../../server/LocalStore';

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
  if (key.includes('match_zq')) LocalStore.setMatchZqAds(slot, now);
  if (key.includes('match_lq')) LocalStore.setMatchLqAds(slot, now);
}
