/**
 * Draws one statistic as two numbers with its name between them and a bar for each side below. The
 * texts are shown as given, while the values alone decide the lengths and colours, so a caller
 * must keep the two in step.
 */
interface Share {
  text: string | null;
  value: number;
  /** Of its bar while it leads. */
  color: string;
}

interface Props {
  name: string;
  left: Share;
  right: Share;
  className?: string;
  valueClass?: string;
}

/** Compares both sides of a match in one statistic, by bars that grow from the middle. */
export function StatRow({ name, left, right, className = '', valueClass = '' }: Props) {
  // With 0 against 0 the divisor becomes 1, so both bars are empty instead of NaN% wide. With 3
  // against 1 they fill 75% and 25% of their halves.
  const all = left.value + right.value || 1;
  // On a tie both sides count as leading and keep their colours.
  const color = (own: Share, other: Share) => (own.value >= other.value ? own.color : '#d7d7d7');
  const shade = (own: Share, other: Share) => (own.value >= other.value ? '' : 'text-faint');
  return (
    <div className={`flex flex-col ${className}`}>
      <p className="flex items-baseline justify-between text-12">
        <span className={`flex-1 ${valueClass} ${shade(left, right)}`}>{left.text}</span>
        {name}
        <span className={`flex-1 text-right ${valueClass} ${shade(right, left)}`}>{right.text}</span>
      </p>
      <div className="grid grid-cols-2">
        <HalfBar part={left.value / all} color={color(left, right)} className="rotate-180" />
        <HalfBar part={right.value / all} color={color(right, left)} />
      </div>
    </div>
  );
}

/**
 * The bar grows to the right; the left side turns it by 180 degrees to grow outwards from the
 * middle.
 */
const HalfBar = ({ part, color, className = '' }: { part: number; color: string; className?: string }) => (
  <div className={`h-6 rounded-r-2 bg-[#f7f7f7] ${className}`}>
    <div className="h-full rounded-r-2" style={{ width: `${part * 100}%`, background: color }} />
  </div>
);
