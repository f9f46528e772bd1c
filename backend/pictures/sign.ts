import { drawIcon } from '../../art/drawIcon.ts';
import { svg } from './svg.ts';

const blue = ['#D9E8FF', '#2766D6'] as const;
const coral = ['#FFE3D6', '#C8401F'] as const;
const red = ['#FFDCDC', '#B3261E'] as const;
const rose = ['#FCE0EA', '#B8326A'] as const;
const violet = ['#E8E0FA', '#6A4BB0'] as const;
const teal = ['#DDF0F6', '#16708C'] as const;
const green = ['#DDF3E8', '#16805A'] as const;
const yellow = ['#FFE9B8', '#A86A00'] as const;
const grey = ['#E3E8F0', '#3B4A66'] as const;
const gold = ['#F8D486', '#8A5A1E'] as const;

/** What a service without a face shows: an icon, and the colours of its ground and lines. */
export const signs = {
  member: ['crown', gold],
  free: ['ticket-percent', coral],
  data: ['bars', blue],
  intelligence: ['hat-glasses', green],
  ranking: ['trophy', yellow],
  subscription: ['bookmark-check', violet],
  planForm: ['clipboard-list', teal],
  contest: ['target', red],
  post: ['square-pen', blue],
  recharge: ['wallet', blue],
  orders: ['receipt-text', teal],
  account: ['link', grey],

  focus: ['flame', coral],
  video: ['clapperboard', violet],
  cup: ['trophy', yellow],

  daily: ['calendar-check', blue],
  options: ['list-checks', coral],
  record: ['medal', yellow],

  gambler: ['snowflake', blue],
  radar: ['radar', coral],
  trend: ['trend', violet],
  faith: ['heart', rose],
  assess: ['star', yellow],
  pre: ['scale', teal],
  bounce: ['chevrons-up', green],
  combo: ['link', red],
  planCnt: ['chart-pie', grey],
  goals: ['football', blue],

  qq: ['message-circle', blue],
  wechat: ['messages-square', green],
  mail: ['mail', yellow],
  chat: ['headset', coral],
} satisfies Record<string, readonly [icon: string, colors: readonly [ground: string, ink: string]]>;

export type Sign = keyof typeof signs;

/** A round sign, and the room around it. Lists may cut off a little of its sides. */
export function sign(name: string, room = 0) {
  if (!Object.hasOwn(signs, name)) return undefined;
  const [icon, [ground, ink]] = signs[name as Sign];
  const size = 100 + 2 * room;
  return svg(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="48" fill="${ground}"/>
    <g transform="translate(${room + 24} ${room + 24})">${drawIcon({ icon, size: 52, color: ink, stroke: 2 })}</g>`,
  );
}
