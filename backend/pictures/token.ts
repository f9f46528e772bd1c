import { font, svg } from './svg.ts';

/** What a token stands for, and its colours, by number. */
const tokens: Record<number, string> = {
  1: '会#F8D486#8A5A1E',
  2: '免#FFE3D6#C8401F',
  3: '数#D9E8FF#2766D6',
  4: '情#DDF3E8#16805A',
  5: '礼#FCE0EA#B8326A',
  6: '榜#FFE9B8#A86A00',
  7: '订#E8E0FA#6A4BB0',
  8: '单#DDF0F6#16708C',
  9: '猜#FFDCDC#B3261E',
  11: '冷#D9E8FF#2766D6',
  12: '胆#FFE3D6#C8401F',
  13: '势#E8E0FA#6A4BB0',
  14: '信#FCE0EA#B8326A',
  15: '锦#FFE9B8#A86A00',
  16: '盘#DDF0F6#16708C',
  17: '弹#DDF3E8#16805A',
  18: '串#FFDCDC#B3261E',
  19: '分#E3E8F0#3B4A66',
  20: '球#D9E8FF#2766D6',
  21: 'Q#D9E8FF#2766D6',
  22: '微#DDF3E8#16805A',
  23: '邮#FFE9B8#A86A00',
  24: '聊#FFE3D6#C8401F',
  25: '联#E3E8F0#3B4A66',
};

/** A round icon with one character, for services that have no face, and the room around it. */
export function token(number: number, room = 0) {
  const [sign, ground, ink] = tokens[number]?.split('#') ?? [];
  return (
    sign &&
    svg(
      100 + 2 * room,
      100 + 2 * room,
      `<g transform="translate(${room} ${room})"><circle cx="50" cy="50" r="50" fill="#${ground}"/><circle cx="50" cy="50" r="43" fill="none" stroke="#${ink}" stroke-opacity=".35" stroke-width="2"/>
      <text x="50" y="66" text-anchor="middle" font-size="46" font-weight="700" fill="#${ink}" ${font}>${sign}</text></g>`,
    )
  );
}
