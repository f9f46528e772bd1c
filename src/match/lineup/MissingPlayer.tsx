import { AssetImage } from '../../kit/AssetImage';
import { PlayerPhoto } from './PlayerPhoto';
import { sideColors } from './sideColors';
import type { ZqInjuredPlayerEntity } from './ZqLineupEntity';

const suspended = [0, 1, 2];
const unmarked = 99;

interface Props {
  player: ZqInjuredPlayerEntity;
  side: 'home' | 'guest';
}

/** A player who can't play, and why. */
export const MissingPlayer = ({ player: { kind, number, photo, nameChs, position, reason }, side }: Props) => (
  <div className="flex h-48 items-center gap-8">
    <PlayerPhoto src={photo} number={number} color={sideColors[side].main} />
    <div className="min-w-0 flex-1">
      <p className="flex items-center gap-4">
        <span className="truncate">{nameChs}</span>
        {kind !== unmarked && (
          <AssetImage name={suspended.includes(kind ?? -1) ? 'icon_jinsai.png' : 'icon_shangbing.png'} width={12} />
        )}
      </p>
      <p className="truncate text-11 text-faint">
        {position} {reason}
      </p>
    </div>
  </div>
);
