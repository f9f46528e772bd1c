import { sideColors } from './sideColors';

interface Props {
  title: string;
  /** Null for what nobody has counted. */
  values: readonly [home: number | null, guest: number | null];
}

/** Compares both teams by a bar that they share. */
export function CompareBar({ title, values: [home, guest] }: Props) {
  const all = (home ?? 0) + (guest ?? 0);
  return (
    <div>
      <p className="mb-1 truncate text-center text-12 text-sub">{title}</p>
      <div className="flex items-center font-din font-medium text-12 leading-14">
        <span className="mr-8 ml-12 w-15 text-center">{home ?? '-'}</span>
        <ShareBar share={all ? (home ?? 0) / all : null} className="flex-1" />
        <span className="mr-12 ml-8 w-15 text-center">{guest ?? '-'}</span>
      </div>
    </div>
  );
}

interface ShareProps {
  share: number | null;
  className?: string;
  color?: string;
}

/** A bar whose left side has a share of 1; grey without one. */
export const ShareBar = ({ share, className = '', color = sideColors.home.main }: ShareProps) => (
  <div
    className={`h-6 overflow-clip rounded-2 ${className}`}
    style={{ background: share === null ? '#eeeeee' : '#2766d6' }}
  >
    <div className="h-full" style={{ width: `${(share ?? 0) * 100}%`, background: color }} />
  </div>
);
