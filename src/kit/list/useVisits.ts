import { reaction } from 'mobx';
import { useEffect } from 'react';
import type { Load } from '../../core/Load';
import { today } from '../../core/today';
import { lifecycle } from '../../platform/lifecycle';
import { network } from '../../platform/network';

/** After so many milliseconds away from the app or the network, what is on show may tell of another day. */
const long = 3 * 60_000;

/**
 * Brings what has been loaded up to date whenever its view comes back on screen, at midnight, and when the user or the
 * connection has been away for a while. It asks anew: what is on its way may be older than what the user has just done on
 * another page.
 */
export function useVisits(...loads: readonly Load[]) {
  useEffect(() => {
    const renew = (age: number) => {
      for (const load of loads) if (load.phase === 'ready' && load.age >= age) void load.reload({ quiet: true });
    };
    const showing = new AbortController();
    const { signal } = showing;
    lifecycle.onChange(state => state === 'resumed' && renew(long), signal);
    network.onChange(connection => connection !== 'none' && renew(long), signal);
    reaction(
      () => today.date,
      () => renew(0),
      { signal },
    );
    renew(0);
    return () => showing.abort();
    // biome-ignore lint/correctness/useExhaustiveDependencies: a view always loads as many
  }, loads);
}
