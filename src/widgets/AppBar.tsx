import type { ReactNode } from 'react';
import { usePage } from '../core/PageStackView';
import { BackButton } from './BackButton';

interface Props {
  title?: ReactNode;
  /** Controls at the right end. */
  actions?: ReactNode;
  showLeading?: boolean;
  leadingColor?: string;
  /** Colours, and how the bar lies over the page. */
  className?: string;
}

/** The bar on top of a page: a back arrow, the title in the middle, actions. It stays clear of the status bar. */
export function AppBar({ title, actions, showLeading = true, leadingColor = 'black', className = '' }: Props) {
  const { name } = usePage();
  return (
    <header className={`app-bar ${className}`}>
      <div className="flex h-44 min-w-40 items-center pl-16">
        {showLeading && name !== '/navigation' && <BackButton color={leadingColor} />}
      </div>
      <h1 className="truncate font-medium text-18">{title}</h1>
      <div className="flex min-w-40 items-center justify-end">{actions}</div>
    </header>
  );
}
