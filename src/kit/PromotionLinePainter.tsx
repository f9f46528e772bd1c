interface Props {
  /** Whether the left one of the two went through; null before that is decided. */
  side: boolean | null | undefined;
  className?: string;
}

const color = (red: boolean) => (red ? 'z-1 border-brand' : 'border-hollow');

/** Joins two entries of a knockout bracket, and leads to the next round along the way of the winner. */
export const PromotionLinePainter = ({ side, className = '' }: Props) => (
  <div className={`relative isolate h-20 ${className}`}>
    <i className={`absolute top-0 right-1/2 left-0 h-7 rounded-bl-1 border-b border-l ${color(side === true)}`} />
    <i className={`absolute top-0 right-0 left-1/2 h-7 rounded-br-1 border-r border-b ${color(side === false)}`} />
    <i className={`absolute top-7 left-1/2 h-11 -translate-x-1/2 border-l ${color(side != null)}`} />
  </div>
);
