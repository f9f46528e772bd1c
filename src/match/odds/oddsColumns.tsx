import type { ReactNode } from 'react';
import { hasValue } from '../../core/text';
import { OddsPrice } from '../../matches/odds/OddsPrice';
import { byPlace, type OddsPlace, type OddsValueEntity } from '../../matches/odds/OddsValueEntity';
import { twoDecimals } from '../../matches/odds/twoDecimals';
import type { OddsPlay, OddsSport } from './OddsSport';

/** The odds of a company at one time. */
export interface OddsLine {
  label: string;
  values: readonly OddsValueEntity[] | null;
  rate: string | null;
  line: string | null;
}

interface Column {
  head: string;
  width: number;
  cell: (odds: OddsLine) => ReactNode;
}

/** What the tab shows of each line of odds. */
export function columnsOf({ heads: [first, middle, last], line }: OddsPlay, { widths }: OddsSport): readonly Column[] {
  const price = (head: string, place: OddsPlace): Column => ({
    head,
    width: middle ? 52 : 68,
    cell: ({ values }) => <OddsPrice value={byPlace(values)[place]} />,
  });
  const lineColumn = (head: string, width: number): Column => ({ head, width, cell: odds => odds.line });
  return [
    ...(line === 'own' ? [lineColumn('让', 30)] : []),
    { head: '', width: 30, cell: ({ label }) => label },
    price(first, 'first'),
    ...(line === 'middle' ? [lineColumn(middle, widths.line)] : middle ? [price(middle, 'middle')] : []),
    price(last, 'last'),
    { head: '凯利', width: widths.kelly, cell: ({ values }) => kellyOf(values) },
    { head: '返还率', width: 60, cell: ({ rate }) => percentOf(rate) },
  ];
}

/** The Kelly indexes of a line; a slash comes before all but the first place. */
export function kellyOf(values: readonly OddsValueEntity[] | null) {
  const { first, middle, last } = byPlace(values);
  const others = [middle, last].map(value => (hasValue(value?.kl) ? `/${twoDecimals(value!.kl)}` : ''));
  return twoDecimals(first?.kl ?? null) + others.join('');
}

/** A share of 1 as a percentage. Any other text stands as it came. */
export function percentOf(rate: string | null) {
  if (!hasValue(rate?.trim())) return '';
  const share = Number(rate);
  return Number.isNaN(share) ? rate : `${(share * 100).toFixed(2)}%`;
}
