interface Props {
  firstColor: string;
  secondColor: string;
  /** The share of the first colour, from 0 to 1. */
  ratio: number;
}

/** The two arcs together leave two gaps of a twentieth of the ring each, the first of them at the right. */
const covered = 0.9;
const gap = 360 / 20;

/** A ring of two colours that share it by a ratio. */
export const RatioRingPainter = ({ firstColor, secondColor, ratio }: Props) => {
  // Of nothing, its round ends would still leave a dot.
  const arc = (color: string, share: number, start: number) =>
    share > 0 && (
      <circle
        r={22}
        pathLength={1}
        strokeDasharray={`${share * covered} 2`}
        transform={`rotate(${start})`}
        stroke={color}
      />
    );
  return (
    <svg
      viewBox="-22 -22 44 44"
      width={44}
      height={44}
      className="overflow-visible fill-none stroke-5 [stroke-linecap:round]"
      aria-hidden
    >
      <circle r={22} className="stroke-line" />
      {arc(secondColor, 1 - ratio, gap / 2)}
      {arc(firstColor, ratio, -gap / 2 - 360 * covered * ratio)}
    </svg>
  );
};
