import { AssetImage } from '../kit/AssetImage';

interface Icon {
  file: string;
  /** For those who don't see it. */
  name: string;
}

const goal: Icon = { file: 'jinqiu', name: '进球' };

/** The icons of football events by their kind. */
const icons: Readonly<Record<number, Icon>> = {
  1: goal,
  2: { file: 'hongpai', name: '红牌' },
  3: { file: 'huangpai', name: '黄牌' },
  7: { file: 'dianqiu', name: '点球' },
  8: { file: 'wulong', name: '乌龙' },
  9: { file: 'lianghuang', name: '两黄' },
  13: { file: 'shidian', name: '射失点球' },
  14: { file: 'var', name: 'VAR' },
  21: { file: 'zg', name: '助攻' },
  37: { file: 'jiaoqiu', name: '角球' },
  110: { file: 'huanshang', name: '上场' },
  111: { file: 'huanxia', name: '下场' },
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

interface Props {
  type: number | null;
  size?: number;
  /** Whether its name stands beside it. */
  titled?: boolean;
}

/** The icon of an event; a kind without one of its own shows a goal. */
export function ZqMatchEventIcon({ type, size = 16, titled = false }: Props) {
  const { file, name } = icons[type ?? 0] ?? goal;
  return <AssetImage name={`match_icon_${file}.png`} width={size} height={size} alt={titled ? '' : name} />;
}

/** The same for a player on the pitch. */
export const PitchMark = ({ type }: { type: number }) => (
  <AssetImage name={`match_lineup_${icons[type]!.file}.png`} width={12} height={12} alt={icons[type]!.name} />
);
