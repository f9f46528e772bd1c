import { useEffect } from 'react';
import type { Load } from '../../core/Load';

/**
 * Brings what has been loaded up to date whenever its view comes back on screen. It asks anew: what is on its way may be
 * older than what the user has just done on another page.
 */
export function useVisits(...loads: readonly Load[]) {
  useEffect(() => {
    for (const load of loads) if (load.phase === 'ready') void load.reload({ quiet: true });
    // biome-ignore lint/correctness/useExhaustiveDependencies: a view always loads as many
  }, loads);
}
