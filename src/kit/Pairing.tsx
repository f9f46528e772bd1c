import type { ReactNode } from 'react';
import { KeywordText } from './KeywordText';

interface Props {
  /** The names of both sides, in the order in which their sport tells them. */
  names: readonly [string, string];
  /** The score, or a word in its place. */
  middle: ReactNode;
  /** What stands between the names and the middle, or how they are aligned. */
  className?: string;
}

/** Who plays whom, on one line: a long name takes the room that a short one leaves. */
export const Pairing = ({ names: [left, right], middle, className = '' }: Props) => (
  <span
    className={`grid min-w-0 grid-cols-[minmax(0,max-content)_max-content_minmax(0,max-content)] whitespace-nowrap ${className}`}
  >
    {/* Cut short, it still ends at the middle: a text on one line would leave a hole there. */}
    <span className="line-clamp-1 whitespace-normal break-all text-right">
      <KeywordText text={left} />
    </span>
    <span className="whitespace-pre">{middle}</span>
    <span className="truncate">
      <KeywordText text={right} />
    </span>
  </span>
);
