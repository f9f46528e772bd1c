interface Row {
  id: unknown;
  agreesWith(json: unknown): boolean;
}

/** Reads the rows of a list, keeping the known record of each row that has not changed, so that its view stays too. */
export function readRows<T extends Row>(
  Type: new (json: unknown) => T,
  rows: readonly unknown[],
  known: readonly T[] = [],
) {
  const byId = new Map(known.map(row => [row.id, row]));
  return rows.map(json => {
    const row = byId.get((json as Row).id);
    return row?.agreesWith(json) ? row : new Type(json);
  });
}
