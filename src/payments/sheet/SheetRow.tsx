import type { ReactNode } from 'react';
import { AssetImage } from '../../kit/AssetImage';

interface Props {
  label: string;
  children: ReactNode;
  /** The row then ends with an arrow. */
  onTap?: () => void;
}

/** A row of the pay sheet: what it is about, and how it stands. */
export function SheetRow({ label, children, onTap }: Props) {
  const content = (
    <>
      <span className="shrink-0 text-[#292d32]">{label}</span>
      <span className="flex min-w-0 flex-1 items-center justify-end gap-4 text-faint">{children}</span>
      {onTap && <AssetImage name="arrow_right.png" width={6} />}
    </>
  );
  const look = 'flex h-52 w-full items-center gap-8 text-14';
  if (!onTap) return <div className={look}>{content}</div>;
  return (
    <button type="button" className={look} onClick={onTap}>
      {content}
    </button>
  );
}
