import { hasValue } from '../../core/text';

/** A number of the server with two decimals. Any other text stands as it came. */
export function twoDecimals(text: string | null) {
  const value = hasValue(text?.trim()) ? Number(text) : Number.NaN;
  return Number.isNaN(value) ? (text ?? '') : value.toFixed(2);
}
