import type { League } from '../match/leagues.ts';
import { corners, font, svg } from './svg.ts';

/** A league's logo: a medal in its colour. */
export const badge = ({ name, color, cup }: League) =>
  svg(
    100,
    100,
    `<polygon points="${corners(cup ? 8 : 6, 50, 50, 47)}" fill="${color}" stroke="${color}" stroke-width="5" stroke-linejoin="round"/>
    <polygon points="${corners(cup ? 8 : 6, 50, 50, 41)}" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="2" stroke-linejoin="round"/>
    <path d="M22 66Q50 82 78 66" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/>
    <text x="50" y="57" text-anchor="middle" font-size="${name.length > 3 ? 24 : 30}" font-weight="700" fill="#fff" ${font}>${name.slice(0, 2)}</text>`,
  );
