import { useMemo } from 'react';
import { useLoad } from '../kit/list/useLoad';
import { resourceList } from './resourceList';

/** The records that one of the server's lists holds for a place in the app; none until they have come. For observers. */
export function useResources(key: string, place: string) {
  const list = resourceList(key);
  useLoad(list);
  const { value } = list;
  return useMemo(() => (value ?? []).filter(({ button }) => button === place), [value, place]);
}
