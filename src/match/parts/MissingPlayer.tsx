import type { ReactNode } from 'react';
import { AssetImage } from '../../kit/AssetImage';

interface Props {
  /** The player's photo or shirt. */
  picture: ReactNode;
  name: string | null;
  /** Why he is missing: with an icon, if it has one, and in words. */
  cause: 'injured' | 'suspended' | null;
  position: string | null;
  reason: string | null;
}

const icons = { injured: 'icon_shangbing.png', suspended: 'icon_jinsai.png' };

/** A player who can't play, and why. */
export const MissingPlayer = ({ picture, name, cause, position, reason }: Props) => (
  <div className="flex h-48 items-center gap-8">
    {picture}
    <div className="min-w-0 flex-1">
      <p className="flex items-center gap-4">
        <span className="truncate">{name}</span>
        {cause && <AssetImage name={icons[cause]} width={12} />}
      </p>
      <p className="truncate text-11 text-faint">
        {position} {reason}
      </p>
    </div>
  </div>
);
