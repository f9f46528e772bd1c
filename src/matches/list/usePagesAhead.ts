import { useEffect } from 'react';
import { afterFirstContent } from '../../core/firstContent';
import { log } from '../../core/log';
import { pages } from '../../core/pages';
import { wait } from '../../core/wait';
import type { MatchSport } from '../sports/MatchSport';

/** So long the list has the phone to itself. */
const pause = 1500;

/** Fetches what the lists of a sport lead to while the user reads them, so that it opens at once. */
export function usePagesAhead({ matchRoute, configRoute }: MatchSport) {
  useEffect(() => {
    async function fetchPages() {
      await wait(pause);
      await pages.fetch(matchRoute);
      await pages.fetch(configRoute);
    }
    afterFirstContent(fetchPages).catch(error => log('pages', error));
  }, [matchRoute, configRoute]);
}
