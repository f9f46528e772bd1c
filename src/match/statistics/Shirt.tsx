import { AssetImage } from '../../kit/AssetImage';

interface Props {
  number: number | string | null;
  isGrey?: boolean;
  size: number;
  className?: string;
}

/** A shirt with its number. */
export const Shirt = ({ number, isGrey = false, size, className = 'text-12' }: Props) => (
  <span
    className={`relative grid shrink-0 place-items-center font-din leading-none ${isGrey ? 'text-sub' : 'text-white'} ${className}`}
    style={{ width: size, height: size }}
  >
    <AssetImage name={isGrey ? 'lq_shirt_grey.png' : 'lq_shirt.png'} className="absolute inset-0 size-full" />
    <span className="relative">{number}</span>
  </span>
);
