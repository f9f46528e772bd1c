import { AssetImage } from '../kit/AssetImage';

/** The icons of football events by their kind. */
const icons: Readonly<Record<number, string>> = {
  1: 'jinqiu',
  2: 'hongpai',
  3: 'huangpai',
  7: 'dianqiu',
  8: 'wulong',
  9: 'lianghuang',
  13: 'shidian',
  14: 'var',
  21: 'zg',
  37: 'jiaoqiu',
  110: 'huanshang',
  111: 'huanxia',
};

/** The legend of the timeline: titles and the kinds of their icons. */
export const eventLegend = [
  ['进球', 1],
  ['点球', 7],
  ['乌龙', 8],
  ['角球', 37],
  ['VAR', 14],
  ['红牌', 2],
  ['黄牌', 3],
  ['两黄', 9],
  ['下场', 111],
  ['上场', 110],
] as const;

export const importantEventId = [1, 2, 3, 37, 7, 8, 9, 11, 13, 14, 21, 53, 5];

/** The icon of an event; a kind without one of its own shows a goal. */
export const ZqMatchEventIcon = ({ type, size = 16 }: { type: number | null; size?: number }) => (
  <AssetImage name={`match_icon_${icons[type ?? 0] ?? 'jinqiu'}.png`} width={size} height={size} />
);

/** The same for a player on the pitch. */
export const PitchMark = ({ type }: { type: number }) => (
  <AssetImage name={`match_lineup_${icons[type]}.png`} width={12} height={12} />
);
