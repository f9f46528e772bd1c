import { integer, record, text } from '../../core/record';

const places: Readonly<Record<string, OddsPlace>> = {
  d: 'first',
  s: 'first',
  z: 'first',
  p: 'middle',
  x: 'last',
  k: 'last',
  f: 'last',
};

/** Where the price of an outcome stands in its line. */
export type OddsPlace = 'first' | 'middle' | 'last';

/** What a company asks for one outcome of a match. */
export class OddsValueEntity extends record({
  f: integer,
  /** The outcome: s, p, f; with a line z, p, k; of totals d, p, x. */
  i: text,
  /** The Kelly index. */
  kl: text,
  n: text,
  /** The price. */
  o: text,
  p: text,
  pr: text,
  r: integer,
  s: integer,
  /** Whether it has risen (1) or fallen (2). */
  st: integer,
}) {
  get place() {
    return places[this.i ?? ''];
  }
}

/** The prices of a line by their place. Of two for one place the later counts. */
export const byPlace = (values: readonly OddsValueEntity[] | null): Partial<Record<OddsPlace, OddsValueEntity>> =>
  Object.fromEntries((values ?? []).flatMap(value => (value.place ? [[value.place, value]] : [])));
