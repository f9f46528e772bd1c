/*
 * Holds two finished advertising pictures, a poster and a parcel. Both are plain strings built
 * once on loading, with nothing in them that depends on a request, a team or the time.
 */
import { ball, font, svg } from './svg.ts';

/**
 * Each picture is an SVG of its own and can't reach into another, so both carry this gradient and
 * refer to it by its id. It must be declared first, since both are built on loading.
 */
const red =
  '<linearGradient id="red" x2="0" y2="1"><stop stop-color="#f0653f"/><stop offset="1" stop-color="#c92a2a"/></linearGradient>';

/** A poster with a button at its foot, for a popup. */
export const popup = svg(
  810,
  1020,
  `${red}<rect width="810" height="1020" rx="48" fill="url(#red)"/>
  <path d="M0 620Q405 480 810 620V972Q810 1020 762 1020H48Q0 1020 0 972Z" fill="#fff" opacity=".14"/>
  <g transform="translate(405 500) scale(1.5)">${ball}</g>
  <g fill="#fff" text-anchor="middle" ${font}>
    <text x="405" y="190" font-size="96" font-weight="800">新赛季开幕</text>
    <text x="405" y="268" font-size="42" opacity=".9">百场比赛 实时比分</text>
  </g>
  <rect x="135" y="786" width="540" height="132" rx="66" fill="#ffe3a3"/>
  <text x="405" y="872" font-size="54" font-weight="700" fill="#b3261e" text-anchor="middle" ${font}>立即查看</text>`,
);

/** A parcel for the floating ad. */
export const gift = svg(
  180,
  180,
  `${red}<circle cx="90" cy="90" r="86" fill="#ffe3a3"/>
  <path d="M90 70C60 20 22 46 90 70C120 20 158 46 90 70" fill="none" stroke="#c92a2a" stroke-width="10"/>
  <rect x="36" y="70" width="108" height="26" rx="6" fill="#f0653f"/><rect x="44" y="96" width="92" height="48" rx="6" fill="url(#red)"/>
  <rect x="82" y="70" width="16" height="74" fill="#ffd166"/>`,
);
