import { NetworkImage } from '../../kit/NetworkImage';
import { PhotoGallery } from '../../kit/photo/PhotoGallery';

interface Props {
  addresses: readonly string[];
  /** How wide each is for its height, separated by commas. */
  ratios: string | null;
  /** How many are shown. A tap on one leads to all of them. */
  limit: number;
}

/** The pictures of a post: one in a shape near its own, several as squares. */
export function PostImages({ addresses, ratios, limit }: Props) {
  const [only, ...others] = addresses;
  const shape = shapeOf(Number.parseFloat(ratios ?? ''));
  return (
    <ul className={`mt-8 grid gap-8 ${others.length ? 'grid-cols-3' : ''}`}>
      {(others.length ? addresses.slice(0, limit) : [only!]).map((address, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice
        <li key={i} style={others.length ? { aspectRatio: 1 } : shape}>
          <button
            type="button"
            aria-label="查看图片"
            className="block size-full"
            onClick={() => void PhotoGallery.show(addresses, i)}
          >
            <NetworkImage src={address} className="size-full rounded-4" />
          </button>
        </li>
      ))}
    </ul>
  );
}

function shapeOf(ratio: number) {
  if (Number.isNaN(ratio)) return { width: '100%', aspectRatio: 2 };
  if (ratio >= 1.5) return { width: '66.7%', aspectRatio: 2 };
  return ratio > 0.84 ? { width: '66.7%', aspectRatio: ratio } : { width: '50%', aspectRatio: 0.84 };
}
