import type { ReactNode } from 'react';
import { titleId, usePage } from '../core/PageStackView';

interface Props {
  className?: string;
  children: ReactNode;
}

/** The heading of a page, which names it for those who can't see it. */
export function PageTitle({ className, children }: Props) {
  const page = usePage();
  return (
    // A tab is named by what leads to it.
    <h1 id={page.name === '/navigation' ? undefined : titleId(page)} className={className}>
      {children}
    </h1>
  );
}
