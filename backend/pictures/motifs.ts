/*
 * Draws small golden things as SVG fragments, not whole pictures: a few helpers turn coordinates
 * into single shapes, and the motifs join these around the origin. The strings are built once,
 * when the module loads, so the helpers and colours must stand above what uses them. Posters look
 * a motif up by name and move and scale it themselves; the last function does the same for a given
 * point. Within a motif, later shapes cover earlier ones.
 */
import { ball, basketball, star } from './svg.ts';

/**
 * Every colour written out in a motif is one of these five, so a change here shows in many
 * pictures.
 */
const pale = '#FFF6DC';
const gold = '#FFD564';
const amber = '#F5AE35';
const brown = '#B46A14';
const red = '#E0402D';

/**
 * The outline in the same colour rounds the tips and adds a tenth of the radius all around: a star
 * of radius 20 gets a stroke of 4, of which 2 lie outside.
 */
const filledStar = (x: number, y: number, radius: number, color: string) =>
  `<polygon points="${star(x, y, radius, radius * 0.45)}" fill="${color}" stroke="${color}" stroke-width="${radius / 5}" stroke-linejoin="round"/>`;

/**
 * Placed by its top left corner, unlike discs, coins and stars, which are placed by their middle.
 */
const box = (x: number, y: number, width: number, height: number, radius: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

/**
 * For open paths, which may hold several strokes, each begun with M. Round caps add half the width
 * at both ends: a line from 2 to 28, 7 wide, covers -1.5 to 31.5.
 */
const line = (path: string, width: number, color: string) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The outline rounds the corners and adds 3 on each side, so a path out to 68 covers 71. Leave
 * room for that near the edge of a motif.
 */
const shape = (path: string, color: string) =>
  `<path d="${path}" fill="${color}" stroke="${color}" stroke-width="6" stroke-linejoin="round"/>`;

const disc = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/**
 * The gold face is smaller and moved up and left, so the amber rim looks lit from there. At radius
 * 60 the face has 54 and moves by 3.6 both ways: the rim is about 1 wide at the upper left and 11
 * at the lower right.
 */
const coin = (x: number, y: number, radius: number) => `${disc(x, y, radius, amber)}
  ${disc(x - radius * 0.06, y - radius * 0.06, radius * 0.9, gold)}
  <circle cx="${x}" cy="${y}" r="${radius * 0.7}" fill="none" stroke="${brown}" stroke-opacity=".55" stroke-width="${radius * 0.07}"/>
  ${filledStar(x, y, radius * 0.4, brown)}`;

/**
 * The arcs bend inwards and cut a notch into both short edges; the stroke narrows it from radius
 * 12 to 8. Dashes of 1 with round caps come out as the dots of the tear line.
 */
const ticket = (turn: number, front: string, back: string) => `<g transform="rotate(${turn})">
  <path d="M-70 -34H70V-12A12 12 0 0 0 70 12V34H-70V12A12 12 0 0 0 -70 -12Z" fill="${front}" stroke="${front}" stroke-width="8" stroke-linejoin="round"/>
  <path d="M30 -30V30" stroke="${back}" stroke-width="5" stroke-dasharray="1 11" stroke-linecap="round"/>${filledStar(-20, 1, 20, back)}</g>`;

/**
 * A value of its own because two other motifs add a ball to it. The handles come first so that the
 * cup covers their ends, and the amber right half over the gold cup gives it shade.
 */
const trophy = `${line('M-42 -54H-66C-68 -22 -54 -2 -26 4M42 -54H66C68 -22 54 -2 26 4', 11, amber)}
  ${box(-9, 18, 18, 34, 2, brown)}
  <path d="M-46 -70H46V-28C46 8 24 28 0 28S-46 8 -46 -28Z" fill="${gold}"/><path d="M0 -70H46V-28C46 8 24 28 0 28Z" fill="${amber}"/>
  ${filledStar(0, -26, 21, pale)}${box(-27, 42, 54, 14, 5, gold)}${box(-40, 54, 80, 20, 7, amber)}`;

/**
 * Puts a ball, shrunk to about a third, at the lower left foot of the trophy. The parameter hides
 * the imported ball, so the basketball goes through here as well.
 */
const beside = (ball: string) => `<g transform="translate(-62 44) scale(.32)">${ball}</g>`;

/** What the pictures of the server show beside their words: things of gold, 160 across, their middle at the origin. */
export const motifs = {
  trophy,
  footballTrophy: trophy + beside(ball),
  basketballTrophy: trophy + beside(basketball),

  chart: `${box(-72, 18, 32, 52, 7, amber)}${box(-32, -8, 32, 78, 7, gold)}${box(8, -26, 32, 96, 7, amber)}${box(48, -56, 32, 126, 7, gold)}
    ${line('M-58 -12L-17 -36L22 -52L54 -84', 8, pale)}${disc(-58, -12, 9, pale)}${disc(-17, -36, 9, pale)}${disc(22, -52, 9, pale)}${line('M34 -86H56V-64', 8, pale)}`,

  clipboard: `${box(-54, -62, 108, 138, 14, amber)}${box(-42, -50, 84, 114, 7, pale)}${box(-24, -78, 48, 32, 9, brown)}${disc(0, -68, 5, pale)}
    ${[-22, 10, 42].map(y => line(`M-30 ${y}l6 6l11 -12`, 6, red) + line(`M2 ${y}H28`, 7, amber)).join('')}`,

  headset: `${line('M-54 7V-15A54 54 0 0 1 54 -15V7', 14, gold)}${line('M56 45C56 63 42 67 18 67', 8, amber)}
    ${box(-74, -5, 34, 56, 14, amber)}${box(40, -5, 34, 56, 14, amber)}${box(-50, 1, 14, 44, 7, pale)}${box(36, 1, 14, 44, 7, pale)}
    ${box(-10, 57, 34, 20, 10, pale)}`,

  crown: `${shape('M-64 -30L-34 2L0 -52L34 2L64 -30L54 54H-54Z', gold)}${shape('M0 -52L34 2L64 -30L54 54H0Z', amber)}
    ${box(-57, 36, 114, 22, 5, brown)}${disc(0, 47, 6, pale)}${disc(-32, 47, 5, pale)}${disc(32, 47, 5, pale)}
    ${disc(0, -60, 11, pale)}${disc(-68, -38, 10, pale)}${disc(68, -38, 10, pale)}`,

  target: `${disc(-6, 6, 68, amber)}${disc(-6, 6, 52, pale)}${disc(-6, 6, 35, gold)}${disc(-6, 6, 17, red)}
    ${line('M-6 6L56 -56', 8, brown)}${shape('M50 -50L54 -72L74 -84L70 -66L84 -74L72 -54Z', pale)}`,

  coins: coin(-6, 12, 60) + coin(62, -42, 30) + coin(-70, 56, 22),

  letter: `${shape('M-68 -14L0 -66L68 -14V62H-68Z', brown)}${box(-50, -70, 100, 110, 8, pale)}${filledStar(-24, -42, 14, red)}
    ${line('M2 -46H34M2 -30H24M-36 -10H34', 7, amber)}${shape('M-68 -8L-10 32L-68 66Z', gold)}${shape('M68 -8L10 32L68 66Z', gold)}${shape('M-68 66L0 16L68 66Z', amber)}`,

  globe: `${disc(0, 0, 62, gold)}<path d="M0 -62A62 62 0 0 1 0 62A84 84 0 0 0 0 -62Z" fill="${amber}"/>
    ${line('M0 -62V62M-62 0H62M-52 -33H52M-52 33H52', 5, brown)}<ellipse rx="30" ry="62" fill="none" stroke="${brown}" stroke-width="5"/>
    <ellipse rx="84" ry="24" fill="none" stroke="${pale}" stroke-width="6" transform="rotate(-24)" stroke-dasharray="190 1000" stroke-linecap="round"/>${disc(-75, 36, 10, red)}`,

  gift: `${line('M0 -36C-22 -84 -70 -62 0 -36C22 -84 70 -62 0 -36', 11, red)}${box(-58, -8, 116, 80, 8, amber)}${box(-68, -36, 136, 34, 8, gold)}
    ${box(-12, -36, 24, 108, 0, red)}${filledStar(36, 36, 12, pale)}${filledStar(-36, 36, 12, pale)}`,

  tickets: ticket(-24, amber, brown) + ticket(10, gold, red),

  podium: `${box(-76, 16, 50, 58, 6, amber)}${box(26, 30, 50, 44, 6, amber)}${box(-29, -18, 58, 92, 6, gold)}
    ${filledStar(0, -50, 25, pale)}${filledStar(0, 24, 15, red)}${disc(-51, 44, 8, pale)}${disc(51, 52, 8, pale)}`,

  medal: `${shape('M-44 -76H-16L12 -18H-14Z', red)}${shape('M44 -76H16L-12 -18H14Z', pale)}${disc(0, 26, 50, amber)}${disc(-2, 24, 43, gold)}
    <circle cy="26" r="34" fill="none" stroke="${brown}" stroke-opacity=".5" stroke-width="4"/>${filledStar(0, 27, 20, pale)}`,

  lens: `${line('M30 30L66 66', 22, brown)}${disc(-14, -14, 58, amber)}${disc(-14, -14, 45, pale)}
    ${box(-40, -8, 14, 20, 3, gold)}${box(-21, -24, 14, 36, 3, amber)}${box(-2, -38, 14, 50, 3, red)}`,

  bubbles: `${shape('M-70 -62H34V10H-26L-48 32V10H-70Z', gold)}${line('M-48 -38H12M-48 -16H-8', 8, brown)}
    ${shape('M-6 -16H72V46H54V66L34 46H-6Z', pale)}${[14, 33, 52].map(x => disc(x, 15, 6, red)).join('')}`,
} satisfies Record<string, string>;

/**
 * The keys stay exact because the object is checked with satisfies; a Record<string, string>
 * annotation would turn this type into string. A new entry above is thereby a new valid name.
 */
export type Motif = keyof typeof motifs;

/** One of them around a point, so many times its size. */
export const motif = (name: Motif, x: number, y: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${motifs[name]}</g>`;
