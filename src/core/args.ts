import { listOf, type Reader, readerOf, type Type } from './record';
import { toInt } from './text';

/*
 * Readers for the arguments of pages. The app passes values of the right type; links, notifications and the server's
 * jumps can't always.
 */

/** A whole number, such as an id, or its text. */
export const whole: Reader<number> = (value, key) => {
  const number = typeof value === 'string' ? toInt(value) : value;
  if (!Number.isInteger(number)) throw new TypeError(`${key}: ${typeof value} is no whole number`);
  return number as number;
};

/** A text, or a number that stands for one. */
export const word: Reader<string> = (value, key) => {
  if (typeof value === 'string') return value;
  return String(whole(value, key));
};

/** The place of one of so many tabs; the first one for anything else. */
export const tabOf =
  (count: number): Reader<number> =>
  value => {
    const index = Number(value);
    return Number.isInteger(index) && index > 0 && index < count ? index : 0;
  };

/** A list with a value of each of these types. */
export const tuple =
  <T extends readonly unknown[]>(...types: { [I in keyof T]: Type<T[I]> }): Reader<T> =>
  (values, key) => {
    const given = listOf(anything)(values, key);
    return types.map((type, i) => readerOf(type as Type<unknown>)(given[i], `${key} ${i}`)) as unknown as T;
  };

/** Whatever comes: the page sees to it itself. */
export const anything: Reader<unknown> = value => value;
