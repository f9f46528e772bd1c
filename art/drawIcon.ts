import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

/** A picture made from one line icon. */
export interface Icon {
  /** The name of an icon in Lucide or in `line/`, where our own stand, all on a grid of 24. */
  icon: string;
  /** The width at which the app shows it. */
  size: number;
  color?: string;
  fill?: string;
  /** Stroke width in a picture of size 24; it grows and shrinks with the picture. */
  stroke?: number;
  /** The part of the grid that shows: x, y, width and height. */
  box?: [number, number, number, number];
  /** Turns it clockwise, in degrees. */
  turn?: number;
}

const own = fileURLToPath(new URL('line/', import.meta.url));
const lucide = createRequire(import.meta.url)
  .resolve('lucide-static/package.json')
  .replace('package.json', 'icons/');

export function drawIcon({
  icon,
  size,
  color = 'black',
  fill = 'none',
  stroke = 1.75,
  box = [0, 0, 24, 24],
  turn = 0,
}: Icon) {
  const folder = existsSync(`${own}${icon}.svg`) ? own : lucide;
  const shapes = readFileSync(`${folder}${icon}.svg`, 'utf8').replace(/<!--.*?-->|<\/?svg[^>]*>/gs, '');
  const [, , width, height] = box;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${(size * height) / width}" viewBox="${box.join(' ')}">
    <g color="${color}" fill="${fill}" stroke="${color}" stroke-width="${(stroke * width) / 24}"
      stroke-linecap="round" stroke-linejoin="round" transform="rotate(${turn} 12 12)">${shapes}</g></svg>`;
}
