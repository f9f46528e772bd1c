type Text = string | null | undefined;

export const hasValue = (value: Text | readonly unknown[]): boolean => !!value?.length;

/** The whole number that a text holds; null for any other text, "12.5" and "" included. */
export const toInt = (text: Text) => (text && /^[+-]?\d+$/.test(text) ? Number(text) : null);

/** The number that a text holds; fails when it holds none. */
export function toDouble(text: Text) {
  if (text == null) return null;
  const value = text.trim() ? Number(text) : Number.NaN;
  if (Number.isNaN(value)) throw new TypeError(`"${text}" is not a number`);
  return value;
}

/** What experts say of themselves, without the line breaks that the server has put in. */
export const oneLine = (text: Text) => text?.replaceAll('</br>', ' ') ?? '';

/** The last two characters. */
export const lastString = (text: string) => text.slice(-2);

/** A number with each of its digits written in Chinese. */
export const toChn = (value: number | null | undefined) =>
  value == null ? '' : Array.from(String(value), digit => '零一二三四五六七八九'[Number(digit)]).join('');

/** A count for a small badge. */
export const numLimit = (count: number) => (count > 99 ? '99+' : String(count));

/** A count that may be large. */
export const zanNum = (count: number) => (count < 10000 ? String(count) : `${Math.floor(count / 10000)}万+`);

/** A figure with its decimals, of which it has one at least: 12.0 and 7.25. */
export const decimal = (figure: number) => (Number.isInteger(figure) ? figure.toFixed(1) : String(figure));
