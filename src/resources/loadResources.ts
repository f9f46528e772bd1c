import { action } from 'mobx';
import { Failure } from '../core/Failure';
import { untilDone } from '../core/untilDone';
import { AppApi } from './AppApi';
import type { ResourceEntity } from './ResourceEntity';

export type Resources = readonly ResourceEntity[];

/** Loads one of the server's resource lists at the first call, or at a later one as long as none has arrived. */
export const loadResources = (
  key: string,
  take: (resources: Resources) => void,
  options?: { receiveTimeout: number },
) =>
  untilDone(key, async () => {
    const resources = await AppApi.getAppList(key, options);
    if (resources instanceof Failure) throw new Error('no answer');
    action(take)(resources);
  });
