import { usePainted } from './usePainted';

/**
 * Only those rows that show are drawn at first. The others follow as soon as the frame is painted, so that they keep
 * nobody waiting; until then the height holds their place. `part` is how much of the screen is below their start.
 */
export function useFirstScreen<T>(rows: readonly T[], rowHeight: number, part = 1 / 3) {
  if (usePainted()) return { shown: rows, minHeight: undefined };
  // The height of the window would force a layout.
  return { shown: rows.slice(0, Math.ceil((screen.height * part) / rowHeight)), minHeight: rows.length * rowHeight };
}
