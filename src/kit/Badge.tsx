import type { ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Without one there is no badge. */
  text: string | null | undefined;
  /** The colours of the badge. */
  className?: string;
}

/** Puts a small text, such as a count, on the top right corner of a view. */
export const Badge = ({ children, text, className = 'bg-brand text-white' }: Props) => (
  <span className="relative inline-block">
    {children}
    {text && (
      <span
        className={`-translate-1/2 absolute top-5 left-full h-13 min-w-12 whitespace-nowrap rounded-full px-2 text-center text-10 leading-13 ${className}`}
      >
        {text}
      </span>
    )}
  </span>
);
