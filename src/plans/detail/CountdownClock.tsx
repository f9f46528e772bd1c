import { useSecondsLeft } from '../../kit/useSecondsLeft';

/** Stands for the text that has to be paid, and counts down to the end of its sale. */
export function CountdownClock({ end }: { end: Date | null }) {
  const seconds = useSecondsLeft(end?.getTime() ?? 0);
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return (
    <div className="flex h-120 flex-col items-center justify-center gap-16 rounded-8 border-[0.5px] border-brand/50 bg-brand/10">
      <p className="font-medium text-14 text-brand">支付后可查看全部内容</p>
      <p role="timer" className="flex items-center text-12 text-sub">
        <span className="mr-8">距售卖截止</span>
        {parts.map((part, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds
          <span key={i} className="group flex items-center text-brand">
            <b className="min-w-28 rounded-4 border-[0.5px] border-brand/50 bg-white px-4 text-center font-din font-medium text-16 leading-27">
              {String(part).padStart(2, '0')}
            </b>
            <b className="mx-3 -mt-4 font-semibold text-20 leading-20 group-last:hidden">:</b>
          </span>
        ))}
      </p>
    </div>
  );
}
