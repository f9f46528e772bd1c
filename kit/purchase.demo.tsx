import { useState } from 'react';
import { type Package, PackageCards } from '../src/payments/page/PackageCards';
import { PurchaseBar } from '../src/payments/page/PurchaseBar';
import type { PackageLook } from '../src/payments/page/packageLooks';
import type { Samples } from './KitPage';

const packages: readonly Package[] = [
  { name: '7天', price: '38球币' },
  { name: '30天', price: '114球币', payPrice: '88球币', note: '每天低至3球币', tag: '7折' },
  { name: '90天', price: '266.5球币', note: '最划算', tag: '限时5折' },
  { name: '体验包', price: '0球币' },
];

function Packages({ look }: { look: PackageLook }) {
  const [index, setIndex] = useState(1);
  return (
    <>
      <div className="p-14">
        <PackageCards packages={packages} chosen={index} onChoose={setIndex} look={look} />
      </div>
      <PurchaseBar item={packages[index]} look={look} onPay={() => {}} />
    </>
  );
}

export default {
  'PackageCards, PurchaseBar': () => <Packages look="red" />,
  'PackageCards, gold': () => <Packages look="gold" />,
} satisfies Samples;
