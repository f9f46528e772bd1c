import type { League } from '../match/leagues.ts';
import { corners, font, svg } from './svg.ts';

/** A league's logo: a medal in its colour, with its region above what tells it from the others there, such as "云岭" and "超". */
export function badge({ name, color, cup }: League) {
  const kind = name.slice(2);
  const edge = corners(cup ? 8 : 6, 50, 50, 47);
  const sign =
    kind.length > 3
      ? '<path d="M24 64Q50 80 76 64" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/>'
      : `<text x="50" y="77" font-size="${[0, 28, 23, 19][kind.length]}">${kind}</text>`;
  return svg(
    100,
    100,
    `<polygon points="${edge}" fill="${color}" stroke="${color}" stroke-width="5" stroke-linejoin="round"/>
    <polygon points="${corners(cup ? 8 : 6, 50, 50, 41)}" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="2" stroke-linejoin="round"/>
    <g text-anchor="middle" font-weight="700" fill="#fff" ${font}><text x="50" y="49" font-size="28">${name.slice(0, 2)}</text>${sign}</g>`,
  );
}
