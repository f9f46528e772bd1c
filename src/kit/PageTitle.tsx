import type { ReactNode } from 'react';
import { titleId, usePage } from '../core/PageStackView';

interface Props {
  /** Without a look it only names the page. */
  className?: string;
  children: ReactNode;
}

/** The heading of a page, which names it for those who can't see it. */
export function PageTitle({ className, children }: Props) {
  const page = usePage();
  // A tab is named by what leads to it.
  const isTab = page.name === '/navigation';
  if (isTab && !className) return null;
  return (
    <h1 id={isTab ? undefined : titleId(page)} className={className ?? 'sr-only'}>
      {children}
    </h1>
  );
}
