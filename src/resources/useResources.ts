import { useEffect, useState } from 'react';
import { Failure } from '../core/Failure';
import { AppApi } from './AppApi';
import type { ResourceEntity } from './ResourceEntity';

/** The records that one of the server's lists holds for a place in the app; none until they have come. */
export function useResources(list: string, place: string) {
  const [loaded, setLoaded] = useState<{ place: string; records: readonly ResourceEntity[] }>();
  const missing = loaded?.place !== place;
  useEffect(() => {
    // They stay when the page has slept in between.
    if (!missing) return;
    let current = true;
    void AppApi.getAppList(list).then(all => {
      if (current && !(all instanceof Failure))
        setLoaded({ place, records: all.filter(({ button }) => button === place) });
    });
    return () => void (current = false);
  }, [list, place, missing]);
  return missing ? [] : loaded.records;
}
