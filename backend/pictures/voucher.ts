import { drawIcon } from '../../art/drawIcon.ts';
import { type Sign, signs } from './sign.ts';
import { font, svg } from './svg.ts';

/** A coupon that can be had for points: what it saves, and what it serves for. */
export function voucher(gold: number, name: string, sign: Sign) {
  const [icon, [, ink]] = signs[sign];
  return svg(
    188,
    204,
    `<linearGradient id="light" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".3"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
    <clipPath id="shape"><path d="M16 28a12 12 0 0 1 12-12h132a12 12 0 0 1 12 12v98a12 12 0 0 0 0 24v26a12 12 0 0 1-12 12H28a12 12 0 0 1-12-12v-26a12 12 0 0 0 0-24z"/></clipPath>
    <g clip-path="url(#shape)"><rect width="188" height="204" fill="${ink}"/><rect width="188" height="204" fill="url(#light)"/>
    <g transform="translate(96 4) rotate(12)" opacity=".22">${drawIcon({ icon, size: 96, color: '#fff' })}</g></g>
    <path d="M36 138h116" stroke="#fff" stroke-width="3" stroke-dasharray="7 7" opacity=".7"/>
    <g fill="#fff" ${font}><text x="30" y="104" font-size="66" font-weight="800">${gold}<tspan font-size="21" font-weight="500" dx="5">球币</tspan></text>
    <text x="94" y="173" font-size="27" font-weight="700" text-anchor="middle">${name}券</text></g>`,
  );
}
