import { stored, texts } from '../../platform/stored';
import { resourceList, resourcesIn } from '../resourceList';

const kept = stored({ adPlaces: texts });

/** Asks for the ads, and keeps in mind where there are any. */
export async function loadAds() {
  if (!(await resourceList('app_ads').look())) return;
  kept.adPlaces = [...new Set(resourcesIn('app_ads').flatMap(({ button }) => button ?? []))];
}

/** Whether an ad will probably come here: nothing may jump when it does. */
export const isAdExpected = (place: string) =>
  resourceList('app_ads').phase === 'loading' && (kept.adPlaces?.includes(place) ?? false);
