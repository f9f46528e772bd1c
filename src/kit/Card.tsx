import type { ReactNode } from 'react';

/** A white box with round corners and a soft shadow, which classes may change. */
export const Card = ({ children, className = '' }: { children: ReactNode; className?: string }) => (
  <div className={`card ${className}`}>{children}</div>
);
