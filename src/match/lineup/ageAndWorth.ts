import { decimal } from '../../core/text';

/** The average age and the total worth of a side, given in ten thousand pounds. */
export function ageAndWorth(age: number | null, worth: string | null) {
  const value = Number(worth ?? 0);
  const money = value > 0 ? (value >= 10000 ? `${cutDot(value / 10000)}亿英镑` : `${Math.trunc(value)}万英镑`) : '';
  return [age ? `平均${age}岁` : '', money].filter(Boolean).join(' ');
}

/** At least one decimal, and at most two, which are cut, not rounded. */
const cutDot = (value: number) => decimal(value).replace(/(\.\d\d).*/, '$1');
