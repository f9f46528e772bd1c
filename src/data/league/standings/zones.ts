/** Places of a table that lead somewhere, in a colour of their own. They count from 1. */
export interface Zone {
  readonly begin: number | null;
  readonly end: number | null;
  readonly color: string | null;
  readonly name: string | null;
  readonly tagColor: string | null;
}

/** The zone that each row of a table is given. Whether it lies in it, the row sees itself. */
export function zonesOfRows(zones: readonly Zone[], count: number) {
  // Of those that begin at one place, the last one stands.
  const left = zones.filter(({ begin }, i) => !zones.some((zone, j) => j > i && zone.begin === begin));
  let at = 0;
  return Array.from({ length: count }, (_, row) => {
    const end = left[at]?.end ?? Number.POSITIVE_INFINITY;
    if (row >= end && at < left.length - 1) at++;
    return left[at];
  });
}
