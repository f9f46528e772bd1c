import type { ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Height, width, colours and text size. By default the label is red, the fill clear and the ends round. */
  className?: string;
  enabled?: boolean;
  /** For one of several choices: whether it is the one taken. */
  pressed?: boolean;
  onTap: () => void;
}

export const RoundedButton = ({ children, className = '', enabled = true, pressed, onTap }: Props) => (
  <button
    type="button"
    className={`rounded-button ${className}`}
    disabled={!enabled}
    aria-pressed={pressed}
    onClick={onTap}
  >
    {children}
  </button>
);
