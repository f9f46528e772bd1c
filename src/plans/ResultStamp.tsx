import { AssetImage } from '../kit/AssetImage';

/** What a result belongs to: each kind has numbers and words of its own. */
export type LabelType = 'king' | 'viewpoint' | 'viewpointRecord' | 'planForm' | 'planFormDetail' | 'secret';

type Stamp = readonly [look: number, text: string];

/** By their look: won, lost, neutral and cancelled. */
const colors = ['#e0402d', '#626262', '#2766d6', '#999999'];

const plan = (...parts: [string, string, string]): Readonly<Record<number, Stamp>> => ({
  1: [0, '红'],
  2: [1, '黑'],
  3: [3, '取消'],
  4: [2, '走'],
  5: [0, parts[0]],
  6: [0, parts[1]],
  7: [0, parts[2]],
});

/** By the status that the server gives. */
const stamps: Readonly<Record<Exclude<LabelType, 'king'>, Readonly<Record<number, Stamp>>>> = {
  viewpoint: plan('2中1', '3中1', '3中2'),
  viewpointRecord: plan('1/2', '1/3', '2/3'),
  planForm: { 2: [0, '命中'], 3: [1, '未命中'] },
  planFormDetail: { 2: [0, '红'], 3: [1, '黑'], 4: [2, '走'] },
  secret: { 1: [0, '命中'] },
};

const kingStamp = (text: string): Stamp => [text.includes('球票') ? 0 : text === '预测未中' ? 1 : 2, text];

interface Props {
  labelType: LabelType;
  status?: number | null;
  /** What a contest has brought; the other kinds have their own words. */
  text?: string;
  width?: number;
  fontSize?: number;
  className?: string;
}

/** The stamp on a prediction whose result is known; nothing on any other. */
export function ResultStamp({ labelType, status, text = '', width = 36, fontSize = 12, className = '' }: Props) {
  const isKing = labelType === 'king';
  const stamp = isKing ? kingStamp(text) : stamps[labelType][status ?? 0];
  if (!stamp) return null;
  const [look, word] = stamp;
  return (
    <span className={`pointer-events-none inline-grid place-items-center ${className}`}>
      <AssetImage
        name={`${isKing ? 'king_' : ''}history_label_${look}.png`}
        width={width}
        className="col-start-1 row-start-1"
      />
      <span
        className="-rotate-30 col-start-1 row-start-1 whitespace-nowrap font-medium leading-none"
        style={{ fontSize, color: isKing && look === 0 ? '#ff6e1d' : colors[look] }}
      >
        {word}
      </span>
    </span>
  );
}
