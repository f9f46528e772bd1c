import { compareShallow, reaction } from 'mobx';
import { useLayoutEffect } from 'react';
import type { Load } from '../../core/Load';
import { wait } from '../../core/wait';
import { lifecycle } from '../../platform/lifecycle';
import { network } from '../../platform/network';
import { refreshed } from './refreshed';

/**
 * Loads something when its view first comes on screen, and again whenever it is out of date: for another user, another
 * season or after a purchase. If that fails, it is asked for when the view or the app comes back, when the user tries again to
 * load anything on the page, or as soon as there is a connection.
 * What the view of a list or record in the kit shows needs no more.
 */
export function useLoad(...loads: readonly Load[]) {
  // Before the browser draws: the answer comes that much earlier.
  useLayoutEffect(() => {
    const showing = new AbortController();
    const { signal } = showing;
    for (const load of loads) {
      reaction(
        () => load.subject,
        () => void keepCurrent(load, signal),
        { fireImmediately: true, equals: compareShallow, signal },
      );
      lifecycle.onChange(state => state === 'resumed' && void keepCurrent(load, signal), signal);
      network.onChange(connection => connection !== 'none' && load.look(), signal);
      refreshed.listen(() => load.phase === 'failed' && load.reload({ quiet: true }), signal);
    }
    return () => showing.abort();
    // biome-ignore lint/correctness/useExhaustiveDependencies: a view always loads as many
  }, loads);
}

/**
 * Nobody sees that what is on show is out of date, so nobody asks for it again: it gets three more chances. The last is for a
 * phone that has just woken, and finds its line without a word.
 */
async function keepCurrent(load: Load, signal: AbortSignal) {
  // Asked anew, even if a question is on its way: that may have been hanging since the page was last on show.
  if (load.phase === 'failed') return void load.reload({ quiet: true });
  for (const pause of [2000, 6000, 20_000]) {
    if ((await load.look()) || load.phase !== 'ready') return;
    await wait(pause);
    // Who comes back to the app begins anew.
    if (signal.aborted || !lifecycle.visible) return;
  }
  await load.look();
}
