import { randomInt } from 'node:crypto';
import { svg } from './svg.ts';

/** The strokes of each character: points on a grid 4 wide and 6 high, each written as two digits. */
const characters: Record<string, string> = {
  2: '01 10 30 41 42 06 46',
  3: '01 10 30 41 42 33 23,33 44 45 36 16 05',
  4: '36 30 04 44',
  5: '40 00 03 12 32 43 45 36 16 05',
  6: '41 30 10 01 05 16 36 45 44 33 13 04',
  7: '00 40 16',
  8: '10 30 41 42 33 13 02 01 10,13 04 05 16 36 45 44 33',
  A: '06 20 46,14 34',
  C: '41 30 10 01 05 16 36 45',
  E: '40 00 06 46,03 33',
  H: '00 06,40 46,03 43',
  K: '00 06,40 03 46',
  L: '00 06 46',
  M: '06 00 23 40 46',
  N: '06 00 46 40',
  P: '06 00 30 41 42 33 03',
  R: '06 00 30 41 42 33 03,23 46',
  T: '00 40,20 26',
  U: '00 05 16 36 45 40',
  V: '00 26 40',
  W: '00 16 22 36 40',
  X: '00 46,40 06',
  Y: '00 23 40,23 26',
};

const inks = ['#1f4e9c', '#a3312a', '#1c6b4a', '#5b3a94', '#7a4a12'];
const between = (least: number, most: number) => least + ((most - least) * randomInt(1001)) / 1000;

type Point = readonly [number, number];

/** A line through the points, cut into pieces that are short enough to bend it. */
const refine = (points: readonly Point[]) =>
  points.flatMap(([x, y], i): Point[] => {
    const [toX, toY] = points[i + 1] ?? [x, y];
    const pieces = Math.ceil(Math.hypot(toX - x, toY - y) / 4) || 1;
    return Array.from({ length: pieces }, (_, k) => [x + ((toX - x) * k) / pieces, y + ((toY - y) * k) / pieces]);
  });

/** The picture of a captcha, 89 by 43. It holds no letters, only lines that are bent anew for every picture. */
export function captcha(text: string) {
  const [phase, height] = [between(0, 6), between(1.5, 3)];
  const bend = ([x, y]: Point) =>
    `${(x + Math.sin(y / 7 + phase) * 1.5).toFixed(1)} ${(y + Math.sin(x / 11 + phase) * height).toFixed(1)}`;
  const draw = (lines: readonly (readonly Point[])[], look: string) => {
    const path = lines.map(points => `M${refine(points).map(bend).join('L')}`).join('');
    return `<path d="${path}" stroke="${inks[randomInt(inks.length)]}" ${look}/>`;
  };

  const letters = Array.from(text, (character, i) => {
    const [turn, size] = [between(-0.3, 0.3), between(3.2, 3.9)];
    const place = (point: string): Point => {
      const [x, y] = [(Number(point[0]) - 2) * size, (Number(point[1]) - 3) * size];
      return [14 + i * 20.5 + x * Math.cos(turn) - y * Math.sin(turn), 21.5 + x * Math.sin(turn) + y * Math.cos(turn)];
    };
    const strokes = characters[character]!.split(',').map(stroke => stroke.split(' ').map(place));
    return draw(strokes, 'stroke-width="2.6"');
  });
  const noise = Array.from({ length: 4 }, () => {
    const across: Point[] = [
      [0, between(4, 39)],
      [89, between(4, 39)],
    ];
    return draw([across], 'stroke-width=".9" opacity=".6"');
  });
  const lines = [...letters, ...noise].join('');
  return svg(
    89,
    43,
    `<rect width="89" height="43" fill="#eef1f6"/><g fill="none" stroke-linecap="round" stroke-linejoin="round">${lines}</g>`,
  );
}
