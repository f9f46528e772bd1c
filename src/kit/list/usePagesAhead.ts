import { useEffect } from 'react';
import { afterFirstContent } from '../../core/firstContent';
import { log } from '../../core/log';
import { pages } from '../../core/pages';
import type { RouteName } from '../../core/Route';
import { wait } from '../../core/wait';

/** So long the list has the phone to itself. */
const pause = 1500;

/** Fetches the pages that a list leads to while the user reads it, so that they open at once. */
export function usePagesAhead(...names: readonly RouteName[]) {
  useEffect(() => {
    async function fetchPages() {
      await wait(pause);
      for (const name of names) await pages.fetch(name);
    }
    afterFirstContent(fetchPages).catch(error => log('pages', error));
    // biome-ignore lint/correctness/useExhaustiveDependencies: a list always leads to as many
  }, names);
}
