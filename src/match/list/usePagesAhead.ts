import { useEffect } from 'react';
import { fetchView } from '../../core/fetchView';
import { afterFirstContent } from '../../core/firstContent';
import { log } from '../../core/log';
import { pages } from '../../core/pages';
import { wait } from '../../core/wait';
import type { MatchSport } from '../sports/MatchSport';

/** So long the list has the phone to itself. */
const pause = 1500;

/** Fetches what the lists of a sport lead to while the user reads them, so that it opens at once. */
export function usePagesAhead({ detailRoute, detailTabs, configRoute }: MatchSport) {
  useEffect(() => {
    async function fetchPages() {
      await wait(pause);
      await pages.fetch(detailRoute);
      await pages.fetch(configRoute);
      for (const { load } of await detailTabs()) await fetchView(load);
    }
    afterFirstContent(fetchPages).catch(error => log('pages', error));
  }, [detailRoute, detailTabs, configRoute]);
}
