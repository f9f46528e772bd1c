import { AssetImage } from '../../kit/AssetImage';
import type { OddsValueEntity } from './OddsValueEntity';
import { twoDecimals } from './twoDecimals';

const looks: Readonly<Record<number, { color: string; arrow: string; name: string }>> = {
  1: { color: '#f13333', arrow: 'up_arrow_red.png', name: '升' },
  2: { color: '#29a878', arrow: 'down_arrow_green.png', name: '降' },
};

/** A price with its last movement; nothing where there is none. */
export function OddsPrice({ value }: { value: OddsValueEntity | undefined }) {
  if (!value) return null;
  const look = looks[value.st ?? 0];
  return (
    <span className="inline-flex items-center" style={{ color: look?.color }}>
      {twoDecimals(value.o)}
      {look && <AssetImage name={look.arrow} height={9} alt={look.name} />}
    </span>
  );
}
