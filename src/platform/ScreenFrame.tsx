import { type ReactNode, useLayoutEffect, useRef } from 'react';

interface Props {
  label: string;
  phase: string;
  className: string;
  /** A tap beside what the screen shows. */
  onTapBeside?: () => void;
  children: ReactNode;
}

/** The frame of a screen that `coverApp` lays over the app. It takes the focus. */
export function ScreenFrame({ label, phase, className, onTapBeside, children }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => frame.current!.focus(), []);
  return (
    <div
      ref={frame}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      data-phase={phase}
      onClick={event => event.target === event.currentTarget && onTapBeside?.()}
      className={`fixed inset-0 z-1 mx-auto max-w-480 text-14 text-ink outline-none transition duration-300 ${className}`}
    >
      {children}
    </div>
  );
}
