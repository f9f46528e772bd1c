import type { RowKey } from './RefreshHandle';

/** The rows of a long list that are drawn: `count` of them, from the one at `from` on. */
export interface DrawnRows {
  keys: readonly RowKey[];
  from: number;
  count: number;
}

/** How much beyond the screen is drawn, and how much stays drawn. */
export const near = 200;
const far = 400;

/** The rows to draw after a change of the list: the same ones, whatever has come or gone above them. */
export function followRows({ keys, from, count }: DrawnRows, next: readonly RowKey[]): DrawnRows {
  const places = new Map(keys.slice(from, from + count).map((key, i) => [key, from + i]));
  // By the way that most of them went: a single row may have moved far.
  const moves = next.flatMap((key, i) => (places.has(key) ? i - places.get(key)! : [])).sort((a, b) => a - b);
  const place = from + (moves[moves.length >> 1] ?? 0);
  return { keys: next, from: Math.max(0, Math.min(place, next.length - count)), count };
}

/**
 * The rows to draw so that a screen of this height is covered, when those drawn now reach from `top` to `end` on it. The
 * same object if they will do. `ahead` tells how much beyond the screen they must reach.
 */
export function coverScreen(
  drawn: DrawnRows,
  { top, end }: { top: number; end: number },
  screen: number,
  heightOf: (row: number) => number,
  ahead = near,
) {
  const { keys } = drawn;
  let { from } = drawn;
  let to = Math.min(keys.length, from + drawn.count);

  while (from > 0 && top > -ahead) top -= heightOf(--from);
  while (to < keys.length && end < screen + ahead) end += heightOf(to++);
  while (from < to - 1 && top + heightOf(from) < -far) top += heightOf(from++);
  while (to > from + 1 && end - heightOf(to - 1) > screen + far) end -= heightOf(--to);
  return from === drawn.from && to - from === drawn.count ? drawn : { keys, from, count: to - from };
}
