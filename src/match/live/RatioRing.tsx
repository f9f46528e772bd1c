import { RatioRingPainter } from '../../kit/RatioRingPainter';

interface Props {
  title: string;
  /** Null for what nobody has counted. */
  values: readonly [home: number | null, guest: number | null];
}

/** Compares both teams by a ring that they share: the home side has the left of it. */
export function RatioRing({ title, values: [home, guest] }: Props) {
  const all = (home ?? 0) + (guest ?? 0);
  const ratio = all ? (home ?? 0) / all : 0.5;
  const [homeColor, guestColor] = all ? ['#f53f3f', '#2766d6'] : ['#eeeeee', '#eeeeee'];
  return (
    <div className="min-w-0 text-center text-12">
      <div className="flex items-center font-din">
        <span className="w-30">{home ?? '-'}</span>
        <div className="shrink-0" style={{ transform: `rotate(${180 * (ratio - 1)}deg)` }}>
          <RatioRingPainter firstColor={homeColor} secondColor={guestColor} ratio={ratio} />
        </div>
        <span className="w-30">{guest ?? '-'}</span>
      </div>
      <p className="mt-10 text-sub">{title}</p>
    </div>
  );
}
