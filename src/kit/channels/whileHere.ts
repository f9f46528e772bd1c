import { when } from 'mobx';
import { pages } from '../../core/pages';

/** Waits for a change that brings a channel on show. Whoever opens another page meanwhile is to find this one as it was. */
export async function whileHere(change: () => Promise<unknown>, leave: () => void) {
  const { topPage } = pages;
  const stop = when(() => pages.topPage !== topPage, leave);
  await change();
  stop();
}
