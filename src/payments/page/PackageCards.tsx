import { AssetImage } from '../../kit/AssetImage';
import { writePrice } from '../coins';
import { type PackageLook, packageLooks } from './packageLooks';

/** What something costs for some time, in the server's words. */
export interface Package {
  /** How long it lasts. */
  name: string | null;
  /** With its unit, such as "38球币". */
  price: string | null;
  /** What the user pays, if it is not the price. */
  payPrice?: string | null;
  note?: string | null;
  tag?: string | null;
}

interface Props {
  packages: readonly Package[];
  /** The place of the one that is chosen. */
  chosen: number;
  onChoose: (index: number) => void;
  look?: PackageLook;
}

/** The packages of a purchase page side by side. Three fill the width; more are reached by swiping. */
export const PackageCards = ({ packages, chosen, onChoose, look = 'red' }: Props) => (
  <div className="hide-bar flex gap-7 overflow-x-auto overscroll-x-contain pb-10">
    {packages.map((item, i) => (
      <PackageCard
        // biome-ignore lint/suspicious/noArrayIndexKey: a package is its place
        key={i}
        item={item}
        chosen={i === chosen}
        look={look}
        onTap={() => onChoose(i)}
      />
    ))}
  </div>
);

interface CardProps {
  item: Package;
  chosen: boolean;
  look: PackageLook;
  onTap: () => void;
}

function PackageCard({ item: { name, price, note, tag }, chosen, look, onTap }: CardProps) {
  const { ink, chosen: chosenLook, other } = packageLooks[look];
  const { card, strip } = chosen ? chosenLook : other;
  const [, amount, unit] = /^(.*?)(球币)?$/s.exec(writePrice(price))!;
  return (
    <button
      type="button"
      aria-pressed={chosen}
      className={`relative flex min-h-118 w-[calc((100%-14px)/3)] shrink-0 flex-col items-center rounded-8 border pb-16 ${card}`}
      onClick={onTap}
    >
      <span className={`w-full truncate rounded-t-[7px] px-4 py-6 text-13 ${strip}`}>{name}</span>
      <span className={`my-auto whitespace-nowrap py-8 text-11 ${ink}`}>
        <span className={`font-medium ${unit ? 'font-din text-24' : 'text-18'}`}>{amount?.trim()}</span>
        {unit}
      </span>
      {note && <span className={`max-w-full truncate rounded-full px-4 text-10 ${strip}`}>{note}</span>}
      {tag && (
        <span className="absolute -bottom-9 left-1/2 h-19 -translate-x-1/2 whitespace-nowrap text-11 text-white leading-19">
          <AssetImage name="ai_discount_back.png" className="absolute inset-0 size-full" />
          <span className="relative px-8">{tag}</span>
        </span>
      )}
    </button>
  );
}
