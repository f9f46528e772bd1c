import type { ReactNode } from 'react';
import { NetworkImage } from '../../../kit/NetworkImage';
import { PromotionLinePainter } from '../../../kit/PromotionLinePainter';
import type { BracketRound, BracketSide, BracketTie } from './BracketTie';
import { Final } from './Final';

interface Props {
  /** The semi-finals, and the rounds before them. Empty ones are left out. */
  rounds: readonly BracketRound[];
  final: BracketTie | undefined;
  /** Stands for a logo that can't be shown. */
  placeholder: string;
  /** What stands above and below the rounds. */
  above?: ReactNode;
  below?: ReactNode;
  onFinal?: () => void;
  homeCrown?: 'left-0' | 'right-0';
}

/** The last rounds of a cup or of playoffs, folded around the final: one half leads to it from above, the other from below. */
export function Bracket({ rounds, final, placeholder, above, below, onFinal, homeCrown = 'right-0' }: Props) {
  const halves = rounds.map((told, i) => {
    const ties = Array.from({ length: 2 ** (rounds.length - i) }, (_, place) => told[place]);
    const next = (rounds[i + 1] ?? [final]).filter(tie => tie);
    const half = (isLower: boolean) =>
      told.length > 0 && <Half key={ties.length} {...{ ties, next, isLower, placeholder }} />;
    return [half(false), half(true)] as const;
  });
  return (
    <div className="flex flex-col gap-8 bg-white py-8">
      {above}
      {halves.map(([upper]) => upper)}
      <Final tie={final} onTap={onFinal ?? final?.onTap} homeCrown={homeCrown} />
      {halves.map(([, lower]) => lower).reverse()}
      {below}
    </div>
  );
}

interface HalfProps {
  ties: BracketRound;
  /** Each team of the next round comes from one of the ties. */
  next: BracketRound;
  isLower: boolean;
  placeholder: string;
}

function Half({ ties, next, isLower, placeholder }: HalfProps) {
  const from = isLower ? ties.length / 2 : 0;
  const own = ties.slice(from, from + ties.length / 2);
  /** Red leads from the winner, as soon as he stands in the next round. The lower half is turned, and so are its sides. */
  const sideOf = (tie: BracketTie | undefined, i: number) => {
    const place = from + i;
    const isDrawn = next[place >> 1]?.sides[place % 2]?.name;
    const won = isDrawn ? tie?.homeWon : null;
    return won != null && isLower ? !won : won;
  };
  return (
    <div className={`flex ${isLower ? 'flex-col-reverse' : 'flex-col'}`}>
      <div className="flex">
        {own.map((tie, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tie is its place
          <Slots key={i} tie={tie} placeholder={placeholder} />
        ))}
      </div>
      <div className="flex">
        {own.map((tie, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tie is its place
          <Score key={i} tie={tie} />
        ))}
      </div>
      <div className="flex">
        {own.map((tie, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tie is its place
          <div key={i} className="flex-1">
            {tie && (
              <PromotionLinePainter side={sideOf(tie, i)} className={`mx-auto w-1/2 ${isLower ? 'rotate-180' : ''}`} />
            )}
          </div>
        ))}
      </div>
    </div>
  );
}

const Slots = ({ tie, placeholder }: { tie: BracketTie | undefined; placeholder: string }) => (
  <div className="flex min-w-0 flex-1">
    {tie?.sides.map((side, i) => (
      <Slot
        key={i ? 'away' : 'home'}
        side={side}
        placeholder={placeholder}
        lost={tie.homeWon !== null && tie.homeWon === Boolean(i)}
      />
    ))}
  </div>
);

const Score = ({ tie }: { tie: BracketTie | undefined }) =>
  tie?.score ? (
    <button type="button" className="touch-40 flex-1 py-4 text-center text-12" onClick={tie.onTap}>
      {tie.score}
    </button>
  ) : (
    <i className="flex-1 py-4" />
  );

const Slot = ({ side, placeholder, lost }: { side: BracketSide; placeholder: string; lost: boolean }) => (
  <button
    type="button"
    className={`flex min-w-0 flex-1 flex-col items-center gap-4 px-2 text-12 ${lost ? 'opacity-70' : ''}`}
    onClick={side.onTap}
  >
    <NetworkImage src={side.logo} fallback={placeholder} className="size-20 rounded-4" />
    <span
      className={`line-clamp-2 wrap-anywhere text-balance text-center leading-15 ${side.label.length > 3 ? 'max-[376px]:text-11' : ''}`}
    >
      {side.label}
    </span>
  </button>
);
