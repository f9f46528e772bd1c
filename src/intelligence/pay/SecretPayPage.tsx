import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { usePage } from '../../core/PageStackView';
import { decimal } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { PackageChoice } from '../../payments/page/PackageChoice';
import { PurchaseScaffold } from '../../payments/page/PurchaseScaffold';
import { IntelligenceApi } from '../IntelligenceApi';
import { buySecret } from './buySecret';

/** Such as "18.0球币". */
const writePrice = (price: number | null) => (price === null ? null : price === 0 ? '0球币' : `${decimal(price)}球币`);

/** Opens the overseas reports for some days. */
export default observer(function SecretPayPage() {
  const page = usePage();
  const [offer] = useState(() => new Loaded(IntelligenceApi.getSecretPay));
  const [choice] = useState(() => new PackageChoice(() => offer.value?.priceList ?? []));

  const toPay = async () => {
    const { id } = choice.chosen!;
    if (id !== null && (await buySecret(id, offer))) page.close();
  };
  return (
    <PurchaseScaffold
      title="海外情报"
      load={offer}
      packages={choice
        .packages()
        .map(({ name, price, info, tag }) => ({ name, price: writePrice(price), note: info, tag }))}
      choice={choice}
      notes={{ tipKey: 'secret_pay_tip' }}
      onPay={toPay}
    >
      <Card className="flex shrink-0 items-center gap-14 p-14">
        <AssetImage name="secret_icon.png" width={62} height={64} />
        <div className="min-w-0">
          <h2 className="font-medium text-16">海外情报</h2>
          <p className="mt-4 text-14 text-faint">独家情报，尽在海外情报</p>
        </div>
      </Card>
    </PurchaseScaffold>
  );
});
