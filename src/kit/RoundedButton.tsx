import type { ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Height, width, colours and text size. By default the label is red, the fill clear and the ends round. */
  className?: string;
  enabled?: boolean;
  /** For one of several choices: whether it is the one taken. */
  pressed?: boolean;
  /** While what a tap has started is on its way. */
  busy?: boolean;
  onTap: () => void;
}

export const RoundedButton = ({ children, className = '', enabled = true, pressed, busy, onTap }: Props) => (
  <button
    type="button"
    className={`rounded-button ${className}`}
    disabled={!enabled}
    aria-pressed={pressed}
    aria-busy={busy}
    onClick={onTap}
  >
    {children}
  </button>
);
