import type { ReactNode } from 'react';
import { RoundedButton } from '../../kit/RoundedButton';

interface Props {
  /** What it costs. */
  children: ReactNode;
  label: string;
  onTap: () => void;
}

/** Floats over the end of a page and leads to where its content is sold. The page leaves room of 80 for it. */
export const FloatingPayBar = ({ children, label, onTap }: Props) => (
  <footer className="absolute inset-x-12 bottom-[calc(24px+env(safe-area-inset-bottom))] flex h-48 items-center justify-between gap-8 rounded-full bg-white pr-4 pl-16 shadow-[0_4px_12px_#87909d21]">
    <div className="min-w-0 truncate text-16 leading-[1.4]">{children}</div>
    <RoundedButton className="h-40 min-w-108 shrink-0 bg-brand px-16 font-medium text-14 text-white" onTap={onTap}>
      {label}
    </RoundedButton>
  </footer>
);
