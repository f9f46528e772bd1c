import { drawIcon } from './drawIcon.ts';
import { icons } from './icons.ts';

interface Animation {
  seconds: number;
  frames: number;
  /** The picture at a time from 0 to 1, after which it starts again. */
  draw: (time: number) => string;
}

const svg = (size: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${shapes}</svg>`;

/** Rings that spread from an avatar of 40 in the middle. */
function rings(time: number) {
  const ring = (t: number) =>
    `<circle cx="27" cy="27" r="${21 + 5 * t}" fill="none" stroke="#e0402d" stroke-width="1.5" opacity="${1 - t}"/>`;
  return svg(54, ring(0) + ring(time) + ring((time + 0.5) % 1));
}

/** Three bars that rise and fall, as music shows. */
const bars = (size: number, color: string) => (time: number) =>
  svg(
    size,
    [0, 0.35, 0.7]
      .map((delay, i) => {
        const height = size * (0.3 + 0.5 * Math.sin(Math.PI * (time + delay)) ** 2);
        const place = `x="${size * (0.14 + 0.28 * i)}" y="${size * 0.9 - height}"`;
        return `<rect ${place} width="${size * 0.16}" height="${height}" rx="${size * 0.06}" fill="${color}"/>`;
      })
      .join(''),
  );

export const animations: Record<string, Animation> = {
  expert_live: { seconds: 1.2, frames: 10, draw: rings },
  in_live: { seconds: 1, frames: 10, draw: bars(10, 'white') },
  in_live_48: { seconds: 1, frames: 10, draw: bars(16, '#e0402d') },
  refresh: { seconds: 1, frames: 12, draw: time => drawIcon({ ...icons.nav_refresh!, turn: 360 * time }) },
};
