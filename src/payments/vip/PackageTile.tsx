/*
 * Draws one package as a button whose look follows chosen; the parent keeps the choice. The unit
 * is cut out of price and added again in small type, so 38球币 shows a large 38. A missing price
 * leaves the unit alone, and priceOld is shown only when it is not empty.
 */
import type { VipPriceEntity } from './VipInfoEntity';

interface Props {
  price: VipPriceEntity;
  chosen: boolean;
  onTap: () => void;
}

/** A package of the membership among the others. */
export const PackageTile = ({ price: { name, price, priceOld }, chosen, onTap }: Props) => (
  <button
    type="button"
    aria-pressed={chosen}
    className={`flex min-w-max flex-1 flex-col items-center gap-2 rounded-8 border px-2 py-12 ${chosen ? 'border-[#e8b659] bg-[#fff8e8] text-[#6a3313]' : 'border-line bg-white'}`}
    onClick={onTap}
  >
    <span className="text-14">{name}</span>
    <span className="whitespace-nowrap text-10">
      <span className="font-din font-medium text-24">{price?.replaceAll('球币', '')}</span>
      球币
    </span>
    {priceOld && <span className="whitespace-nowrap text-11 text-faint">{priceOld}球币</span>}
  </button>
);
