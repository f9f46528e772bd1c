import { reaction } from 'mobx';
import { useLayoutEffect } from 'react';
import type { Load } from '../../core/Load';
import { network } from '../../platform/network';

/**
 * Loads something when its view first comes on screen, again for another user, and after a failure when the view comes
 * back or as soon as there is a connection. What the view of a list or record in the kit shows needs no more.
 */
export function useLoad(...loads: readonly Load[]) {
  // Before the browser draws: the answer comes that much earlier.
  useLayoutEffect(() => {
    const showing = new AbortController();
    const { signal } = showing;
    for (const load of loads) {
      reaction(
        () => load.isDue,
        () => void load.look(),
        { fireImmediately: true, signal },
      );
      network.onChange(connection => connection !== 'none' && load.phase === 'failed' && load.renew(), signal);
    }
    return () => showing.abort();
    // biome-ignore lint/correctness/useExhaustiveDependencies: a view always loads as many
  }, loads);
}
