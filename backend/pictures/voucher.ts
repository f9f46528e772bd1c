import { font, svg } from './svg.ts';

const grounds: Readonly<Record<number, readonly [string, string]>> = {
  2: ['#FFB48A', '#F0784A'],
  5: ['#F58A7A', '#E0402D'],
  10: ['#F2C26B', '#B8791F'],
  30: ['#7A5BC0', '#4A2A86'],
};

/** A coupon that can be had for points, by what it saves. */
export function voucher(gold: number) {
  const [from, to] = grounds[gold] ?? [];
  return (
    from &&
    svg(
      188,
      204,
      `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
      <path d="M16 28a12 12 0 0 1 12-12h132a12 12 0 0 1 12 12v98a12 12 0 0 0 0 24v26a12 12 0 0 1-12 12H28a12 12 0 0 1-12-12v-26a12 12 0 0 0 0-24z" fill="url(#ground)"/>
      <path d="M36 138h116" stroke="#fff" stroke-width="3" stroke-dasharray="7 7" opacity=".7"/>
      <g fill="#fff" text-anchor="middle" ${font}><text x="94" y="104" font-size="72" font-weight="800">${gold}</text><text x="94" y="172" font-size="24">球币券</text></g>`,
    )
  );
}
