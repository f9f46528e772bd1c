import { AssetImage } from '../../../kit/AssetImage';
import { NetworkImage } from '../../../kit/NetworkImage';
import type { BracketSide, BracketTie } from './BracketTie';

const open = '待定';

interface Props {
  tie: BracketTie | undefined;
  onTap: (() => void) | undefined;
  /** The corner of the home side's logo that has its crown. The other side wears it at the right. */
  homeCrown: 'left-0' | 'right-0';
}

/** The final, in the middle of a bracket. */
export function Final({ tie, onTap, homeCrown }: Props) {
  const [home, away] = tie?.sides ?? [];
  const won = tie?.homeWon ?? null;
  return (
    <div className="relative flex h-52 items-center px-16 text-12 text-white">
      <AssetImage name="champion_back.png" className="absolute inset-0 size-full" />
      <Name side={home} className="text-right" />
      <Logo side={home} crown={won === true && homeCrown} />
      <button type="button" aria-label="决赛" className="relative shrink-0 px-4" onClick={onTap}>
        {tie?.result || <AssetImage name="trophy_icon.png" width={44} />}
      </button>
      <Logo side={away} crown={won === false && 'right-0'} />
      <Name side={away} className="" />
    </div>
  );
}

const Name = ({ side, className }: { side: BracketSide | undefined; className: string }) => (
  <span className={`relative line-clamp-2 text-balance min-w-0 flex-1 wrap-anywhere ${className}`}>
    {side?.name || open}
  </span>
);

const Logo = ({ side, crown }: { side: BracketSide | undefined; crown: string | false }) => (
  <span className="relative grid size-52 shrink-0 place-items-center">
    <NetworkImage src={side?.logo} fallback="lq_placeholder.png" className="size-36 rounded-4" />
    {crown && <AssetImage name="win_icon.png" height={12} alt="冠军" className={`absolute top-4 ${crown}`} />}
  </span>
);
