import { useEffect } from 'react';
import { fetchView } from '../../core/fetchView';
import { log } from '../../core/log';
import type { MatchDetailController } from './MatchDetailController';

/** So long the tab on show has the connection to itself. */
const pause = 1500;

/** Fetches the views of the other tabs while the user reads the first: they open at once, also without a connection. */
export function useTabsAhead({ sport, tabs }: MatchDetailController) {
  useEffect(() => {
    let isShown = true;
    async function fetchViews() {
      for (const { title, load } of sport.tabs) if (isShown && tabs.includes(title)) await fetchView(load);
    }
    const timer = setTimeout(() => fetchViews().catch(error => log('tabs', error)), pause);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [sport, tabs]);
}
