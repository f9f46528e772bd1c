import type { ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Height, width, colours and text size. By default the label is red, the fill clear and the ends round. */
  className?: string;
  enabled?: boolean;
  onTap: () => void;
}

export const RoundedButton = ({ children, className = '', enabled = true, onTap }: Props) => (
  <button type="button" className={`rounded-button ${className}`} disabled={!enabled} onClick={onTap}>
    {children}
  </button>
);
