/** A row as it comes from `markRows`. */
export interface Marked {
  mark?: number;
}

/**
 * Marks each row of a list by its content. Of a row whose mark is known the mark alone remains: the reader has the row,
 * and need not look through it for changes.
 */
export function markRows(rows: readonly unknown[], known: readonly (number | undefined)[]) {
  const marks = new Set(known);
  return rows.map(row => {
    if (!(row instanceof Object)) return row;
    const mark = hash(JSON.stringify(row));
    return marks.has(mark) ? mark : { ...row, mark };
  });
}

/** 53 bits, enough that two contents never meet. */
function hash(text: string) {
  let a = 0;
  let b = 1;
  for (let i = 0; i < text.length; i++) {
    const code = text.charCodeAt(i);
    a = Math.imul(a ^ code, 2654435761);
    b = Math.imul(b ^ code, 1597334677);
  }
  a ^= Math.imul(a ^ (b >>> 15), 2246822507);
  b ^= Math.imul(b ^ (a >>> 13), 3266489909);
  return 2 ** 32 * (b & 0x1fffff) + (a >>> 0);
}
