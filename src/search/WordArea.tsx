import type { ReactNode } from 'react';

interface Props {
  title: string;
  /** Stands at the right end of the title. */
  action?: ReactNode;
  /** The chips. */
  children: ReactNode;
}

/** Words or matches to be searched for with a tap, under their title. */
export const WordArea = ({ title, action, children }: Props) => (
  <section className="px-16 pb-16">
    <header className="flex h-32 items-center justify-between">
      <h2 className="font-medium text-15">{title}</h2>
      {action}
    </header>
    <div className="flex flex-wrap gap-10 pt-4">{children}</div>
  </section>
);

interface ChipProps {
  onTap: () => void;
  /** How wide it is. */
  className: string;
  children: ReactNode;
}

export const WordChip = ({ onTap, className, children }: ChipProps) => (
  <button type="button" className={`touch-40 h-30 rounded-4 bg-[#f5f7fa] px-8 text-13 ${className}`} onClick={onTap}>
    <span className="block truncate">{children}</span>
  </button>
);
