import { formatedString, readTime } from '../../core/DateFormatUtils';

const second = 1000;
const day = 86_400 * second;

/** How long a coupon serves, or when it will begin to. The clock is what is left of its last day. */
export type Validity = { kind: 'until' | 'clock' | 'pending'; text: string };

interface Times {
  startTime: string | null;
  endTime: string | null;
}

const two = (count: number) => String(count).padStart(2, '0');

/** Hours, minutes and seconds. */
const parts = (span: number) => [3600, 60, 1].map((unit, i) => Math.floor(span / unit / second) % (i ? 60 : 24));

function pending(span: number) {
  const [hours, minutes, seconds] = parts(span);
  const counts = [Math.floor(span / day), hours!, minutes!, seconds!];
  const first = counts.findIndex(count => count > 0);
  return counts.flatMap((count, i) => (i < first ? [] : two(count) + ['天', '小时', '分钟', '秒'][i])).join('');
}

/** A time that is missing or can't be read counts as now. */
export function validityOf({ startTime, endTime }: Times, now: number, isOver: boolean): Validity {
  const end = readTime(endTime ?? '');
  const untilStart = (readTime(startTime ?? '').getTime() || now) - now;
  const untilEnd = Math.max(0, (end.getTime() || now) - now);
  if (!isOver && untilStart >= second) return { kind: 'pending', text: pending(untilStart) };
  if (!isOver && untilEnd < day) return { kind: 'clock', text: parts(untilEnd).map(two).join(':') };
  return { kind: 'until', text: end.getTime() ? formatedString(end, 'yyyy.MM.dd') : '' };
}
