import type { Random } from '../world/Random.ts';
import { svg } from './svg.ts';

const grounds = '#FFD9C7,#CDE8F6,#D8EFD3,#F6E3B4,#E3DAF5,#F8D3DC,#D5E3E8'.split(',');
const skins = '#FBD7B5,#F1C096,#E0A878,#B97C50'.split(',');
const hairs = '#23201F,#4A3122,#7A4A25,#2E3A52,#8D8D92'.split(',');
const shirts = '#E0402D,#2F6FC4,#1F8A5B,#F0A020,#6A4BB0,#29344A'.split(',');

/** The hair that lies behind the head, and that before it. */
const styles = [
  ['', 'M28 44C26 20 74 20 72 44C66 34 58 32 50 32C42 32 34 34 28 44Z'],
  ['M26 46C22 14 78 14 74 46V68H26Z', 'M28 46C30 24 70 24 72 46C62 40 52 34 46 30C42 38 34 42 28 46Z'],
  ['', 'M28 42C24 16 60 12 74 28C76 34 73 40 72 44C68 34 52 38 40 32C36 36 30 38 28 42Z'],
  ['M50 22m-11 -5a11 11 0 1 0 22 0a11 11 0 1 0 -22 0', 'M28 46C26 20 74 20 72 46C68 32 32 32 28 46Z'],
] as const;

/** Players wear the shirt of their team, no glasses, and hair that doesn't get in their way. */
export interface Kit {
  shirt: string;
  isWoman: boolean;
}

export function avatar(random: Random, kit?: Kit) {
  const skin = random.pick(skins);
  const hair = random.pick(kit ? hairs.slice(0, -1) : hairs);
  const [behind, before] = random.pick(kit ? styles.filter((_, i) => i % 2 === Number(kit.isWoman)) : styles);
  const hasGlasses = !kit && random.chance(0.25);
  return svg(
    100,
    100,
    `<rect width="100" height="100" fill="${random.pick(grounds)}"/>
    <path d="${behind}" fill="${hair}"/>
    <path d="M12 104C12 80 30 74 50 74S88 80 88 104Z" fill="${kit?.shirt ?? random.pick(shirts)}"/>
    <path d="M41 62H59V76Q50 84 41 76Z" fill="${skin}"/>
    <ellipse cx="50" cy="48" rx="22" ry="24" fill="${skin}"/>
    <path d="${before}" fill="${hair}"/>
    <g fill="#2B2523"><circle cx="42" cy="49" r="2.4"/><circle cx="58" cy="49" r="2.4"/></g>
    <path d="M43 60Q50 ${random.between(62, 67)} 57 60" fill="none" stroke="#2B2523" stroke-width="2.2" stroke-linecap="round"/>
    ${hasGlasses ? '<g fill="none" stroke="#2B2523" stroke-width="1.8"><circle cx="42" cy="49" r="7"/><circle cx="58" cy="49" r="7"/><path d="M49 49H51"/></g>' : ''}`,
  );
}

/** The same in a ring, as a part of a drawing. */
export const face = (random: Random, x: number, y: number, radius: number) =>
  `<clipPath id="face${x}"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath><circle cx="${x}" cy="${y}" r="${radius + 6}" fill="#FFD564"/>
  <g clip-path="url(#face${x})">${avatar(random).replace('width="100" height="100"', `x="${x - radius}" y="${y - radius}" width="${radius * 2}" height="${radius * 2}"`)}</g>`;
