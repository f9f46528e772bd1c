import { NetworkImage } from '../../kit/NetworkImage';

interface Props {
  src: string | null;
  /** Stands for a picture that is missing. */
  number: string | null;
  /** Of the disc behind it. */
  color: string;
}

/** A player in a disc of his side's colour. */
export const PlayerPhoto = ({ src, number, color }: Props) => (
  <span
    className="block size-28 shrink-0 overflow-hidden rounded-full text-center font-din text-13 text-white leading-28"
    style={{ background: color, boxShadow: `0 0 0 1.5px ${color}` }}
  >
    <NetworkImage src={src} instead={number ?? ''} className="size-28" />
  </span>
);
