import { useEffect } from 'react';
import type { Load } from '../../core/Load';

/** Brings what has been loaded up to date whenever its view comes back on screen. */
export function useVisits(...loads: readonly Load[]) {
  useEffect(() => {
    for (const load of loads) if (load.phase === 'ready') void load.renew();
    // biome-ignore lint/correctness/useExhaustiveDependencies: a view always loads as many
  }, loads);
}
