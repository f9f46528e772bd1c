import { reaction } from 'mobx';
import { useEffect } from 'react';
import type { Load } from '../../core/Load';
import { today } from '../../core/today';
import { lifecycle } from '../../platform/lifecycle';
import { network } from '../../platform/network';

/** After so many milliseconds away from the app or the network, what is on show may tell of another day. */
const long = 3 * 60_000;

/**
 * What has been loaded is out of date whenever its view comes back on screen, at midnight, and when the user or the connection
 * has been away for a while. `useLoad`, or the view of the kit that shows it, then brings it anew.
 */
export function useVisits(...loads: readonly Load[]) {
  useEffect(() => {
    const outdate = (load: Load) => load.phase === 'ready' && load.outdate();
    // What is out of date already comes by itself.
    const renew = (age: number) => loads.filter(load => !load.isDue && load.age >= age).forEach(outdate);
    const showing = new AbortController();
    const { signal } = showing;
    lifecycle.onChange(state => state === 'resumed' && renew(long), signal);
    network.onChange(connection => connection !== 'none' && renew(long), signal);
    reaction(
      () => today.date,
      () => renew(0),
      { signal },
    );
    // Even if it is on its way: that may be older than what the user has just done on another page.
    loads.forEach(outdate);
    return () => showing.abort();
    // biome-ignore lint/correctness/useExhaustiveDependencies: a view always loads as many
  }, loads);
}
