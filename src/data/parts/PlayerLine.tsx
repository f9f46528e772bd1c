import type { ReactNode } from 'react';
import { NetworkImage } from '../../kit/NetworkImage';

interface Props {
  photo: string | null;
  /** Stands for a photo that is missing. */
  fallback?: string;
  /** Lies over a corner of the photo. */
  badge?: ReactNode;
  name: string | null;
  /** Below the name. */
  detail?: string | null;
}

/** A player in a list: the photo, the name and a line about him. */
export const PlayerLine = ({ photo, fallback = 'zq_placeholder.png', badge, name, detail }: Props) => (
  <div className="flex min-w-0 flex-1 items-center gap-8">
    <span className={`relative shrink-0 ${badge ? 'h-36 w-28' : ''}`}>
      <NetworkImage src={photo} fallback={fallback} className="h-32 w-24" />
      {badge}
    </span>
    <span className="min-w-0 flex-1">
      <span className="block truncate text-13">{name}</span>
      {detail && <span className="block truncate text-11 text-sub">{detail}</span>}
    </span>
  </div>
);
