import type { ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Shapes the sides: round at the ends of the bar, flaring out towards the card elsewhere. */
  position: 'start' | 'middle' | 'end';
  selected: boolean;
  keepSize: boolean;
  className: string;
  onTap: () => void;
}

export const SegmentTab = ({ children, position, selected, keepSize, className, onTap }: Props) => (
  <button
    type="button"
    role="tab"
    aria-selected={selected}
    className={`touch-40 flex h-34 min-w-0 ${className}`}
    onClick={onTap}
  >
    {(selected || keepSize) && (position === 'start' ? corner('rounded-tl-8', selected) : flare('', selected))}
    <span className={`flex h-full min-w-0 flex-1 items-center justify-center ${selected ? 'bg-white' : ''}`}>
      {children}
    </span>
    {(selected || keepSize) &&
      (position === 'end' ? corner('rounded-tr-8', selected) : flare('-scale-x-100', selected))}
  </button>
);

const corner = (round: string, selected: boolean) => (
  <i className={`h-full w-[14.57px] shrink-0 ${round} ${selected ? 'bg-white' : ''}`} />
);

/** An S from the top of the label down to the foot of the tab. It reaches a little under the label, which hides the seam. */
const flare = (side: string, selected: boolean) => (
  <svg viewBox="0 0 6 7" className={`h-full shrink-0 overflow-visible ${side}`} aria-hidden="true">
    {selected && <path d="M6.1 0H6Q4.5 0 3 3.5T0 7H6.1Z" fill="white" />}
  </svg>
);
