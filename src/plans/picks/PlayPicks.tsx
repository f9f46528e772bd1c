import type { ReactNode } from 'react';
import type { PlanMatchPlaysEntity, PlanPlayEntity } from '../PlanMatchPlaysEntity';
import { layouts } from './layouts';
import { PickCell } from './PickCell';
import type { PlanItemModel } from './PlanItemModel';

interface Props {
  play: PlanMatchPlaysEntity;
  model: PlanItemModel;
  /** Whether the match has ended with a result. */
  settled: boolean;
}

const Box = ({ children, className }: { children: ReactNode; className: string }) => (
  <div className={`flex min-h-40 overflow-clip rounded-4 border border-[#eaeaea] bg-white ${className}`}>
    {children}
  </div>
);

const label = 'w-38 shrink-0 items-center justify-center text-center';

/** The options of a play in a match, and what was picked among them. */
export function PlayPicks({ play, model, settled }: Props) {
  const { code } = play;
  if (!code) return null;
  const { name, lineCell, mayGoBack, rows } = layouts[code];
  const isWhole = (block: PlanPlayEntity) => rows[0]!.every(key => key === 'line' || optionOf(block, key));
  const blocks = mayGoBack ? play.blocks.filter(isWhole) : play.blocks;
  // Who hasn't paid doesn't see over how many handicaps the draws are spread.
  const shown = code === 1008 && !model.readable ? blocks.slice(0, 1) : blocks;
  return (
    <div className="flex gap-8 text-12">
      {name && model.type === 'planForm' && <Box className={`${label} px-12 text-11 leading-12`}>{name}</Box>}
      <div className="min-w-0 flex-1 space-y-6">
        {shown.map((block, i) => {
          const onlyOne = picksIn(lineCell ? [block] : shown) === 1;
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a play keep their places
          return <Line key={i} {...{ code, block, model, settled, onlyOne }} />;
        })}
      </div>
    </div>
  );
}

const optionOf = ({ list }: PlanPlayEntity, key: string) => list?.find(({ i }) => i === key);

const picksIn = (blocks: readonly PlanPlayEntity[]) =>
  blocks.flatMap(({ list }) => list ?? []).filter(({ s }) => s).length;

interface LineProps extends Omit<Props, 'play'> {
  code: keyof typeof layouts;
  block: PlanPlayEntity;
  onlyOne: boolean;
}

function Line({ code, block, model, settled, onlyOne }: LineProps) {
  const layout = layouts[code];
  const line = block.line ?? '';
  const lineLabel = layout.label?.(line, model.type);

  const cell = (key: string) => {
    if (key === 'line') {
      const isBack = !!layout.mayGoBack && settled && !block.list?.some(({ r }) => r === 1);
      return <PickCell key={key} texts={layout.lineCell!(line)} hit={isBack} />;
    }
    const option = optionOf(block, key);
    const hit = option?.r === 1;
    const pick = model.readable && option?.s ? (onlyOne && option.s === 1 ? 0 : option.s) : undefined;
    return (
      <PickCell
        key={key}
        texts={[option?.n ?? '', option?.o ?? '']}
        hit={hit}
        pick={pick}
        color={pickColor(model, hit)}
      />
    );
  };

  return (
    <div className="flex gap-8">
      {lineLabel !== undefined && (
        <Box className={label}>{model.readable ? lineLabel : <span className="blur-[1.5px]">?</span>}</Box>
      )}
      <div className="min-w-0 flex-1 space-y-6">
        {layout.rows.map(row => (
          <Box key={row[0]} className="divide-x divide-[#eaeaea]">
            {row.map(cell)}
          </Box>
        ))}
      </div>
    </div>
  );
}

/** By the result of the whole plan or stage; once that is known, misses are grey. */
const colors: Readonly<Record<number, string>> = { 0: '#b58d76', 3: '#999999', 4: '#2766d6' };

const pickColor = ({ status }: PlanItemModel, hit: boolean) => colors[status ?? 0] ?? (hit ? '#e0402d' : '#999999');
