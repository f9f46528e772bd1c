import type { Team } from '../match/leagues.ts';
import { Random } from '../world/Random.ts';
import { font, star, svg } from './svg.ts';

const outlines = [
  'M50 4C64 12 80 14 92 12V50C92 74 72 90 50 97C28 90 8 74 8 50V12C20 14 36 12 50 4Z',
  'M50 3A47 47 0 1 1 50 97A47 47 0 1 1 50 3Z',
  'M10 8H90V54C90 78 68 88 50 97C32 88 10 78 10 54Z',
  'M50 3L92 26V74L50 97L8 74V26Z',
];
const colors = '#B3261E,#12518F,#0B6E4F,#5B2A86,#C8660A,#1B2A49,#0A7C8C,#8C1D40,#2E5E1F,#3A3F47'.split(',');
const accents = '#FFFFFF,#FFD54A,#F4F1E6,#9ED8F5'.split(',');

const patterns: readonly ((fill: string) => string)[] = [
  fill => [18, 46, 74].map(x => `<rect x="${x}" width="14" height="100" fill="${fill}"/>`).join(''),
  fill => [22, 48, 74].map(y => `<rect y="${y}" width="100" height="13" fill="${fill}"/>`).join(''),
  fill => `<rect x="50" width="50" height="100" fill="${fill}"/>`,
  fill => `<path d="M-6 30L70 106H110L-6 -10Z" fill="${fill}"/>`,
  fill => `<path d="M0 24L50 60L100 24V46L50 82L0 46Z" fill="${fill}"/>`,
  fill => `<path d="M50 0H100V50H0V100H50Z" fill="${fill}"/>`,
  () => '',
];

/** The main colour of a club, from the same random numbers as its badge. */
export const clubColor = (random: Random) => random.shuffle(colors)[0]!;

/** A club's badge: its colours and pattern with the first character of its name. */
export function crest({ name }: Team, random: Random) {
  const [main, other] = random.shuffle(colors);
  const accent = random.pick(accents);
  const outline = random.pick(outlines);
  const pattern = random.pick(patterns)(random.chance(0.5) ? other! : accent);
  const stars = random.below(3);
  return svg(
    100,
    100,
    `<clipPath id="shape"><path d="${outline}"/></clipPath>
    <g clip-path="url(#shape)"><rect width="100" height="100" fill="${main}"/>${pattern}</g>
    <path d="${outline}" fill="none" stroke="${accent}" stroke-width="5"/>
    <path d="${outline}" fill="none" stroke="${main}" stroke-width="2"/>
    <circle cx="50" cy="50" r="24" fill="${main}" stroke="${accent}" stroke-width="3"/>
    <text x="50" y="60.5" text-anchor="middle" font-size="29" font-weight="700" fill="${accent}" ${font}>${[...name][0]}</text>
    ${Array.from({ length: stars }, (_, i) => `<polygon points="${star(50 + (i - (stars - 1) / 2) * 14, 19, 6, 2.6)}" fill="${accent}"/>`).join('')}`,
  );
}

/** The same as a part of a drawing, around a point. Each clips itself by a shape, whose names must differ. */
export const crestAt = (team: Team, seed: number, x: number, y: number, size: number) =>
  crest(team, new Random(seed, team.id))
    .replaceAll('shape', `shape${team.id}`)
    .replace('width="100" height="100"', `x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}"`);
