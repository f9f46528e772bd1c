import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { usePage } from '../../core/PageStackView';
import { toInt } from '../../core/text';
import { Card } from '../../kit/Card';
import { NetworkImage } from '../../kit/NetworkImage';
import { PackageChoice } from '../../payments/page/PackageChoice';
import { PurchaseScaffold } from '../../payments/page/PurchaseScaffold';
import { AiApi } from '../AiApi';
import type { AiModuleEntity } from '../AiModuleEntity';
import type { AiTypeEntity } from '../AiPayInfoEntity';
import { AiTypeUtils } from '../AiTypeUtils';
import { buyModel } from './buyModel';
import { leaveForModel } from './leaveForModel';

/** Opens a model for some days. It is named by its number or code. */
export default observer(function AiPayPage({ args }: { args: string | null }) {
  const page = usePage();
  const payType = toInt(args) ?? AiTypeUtils.getPayType(args) ?? 0;
  const [info] = useState(() => new Loaded(how => AiApi.getAiPay(payType, how)));
  const { appModuleRsp: model, aiTypeArray } = info.value ?? {};
  const [choice] = useState(() => new PackageChoice(() => info.value?.priceArray ?? []));

  const toPay = async () => {
    const { id } = choice.chosen!;
    if (id !== null && (await buyModel(payType, id, info))) leaveForModel(page, payType);
  };
  return (
    <PurchaseScaffold
      title={AiTypeUtils.getTitleByPayType(payType)}
      load={info}
      packages={choice.packages().map(({ days, price, content, tag }) => ({ name: days, price, note: content, tag }))}
      choice={choice}
      benefits={!!aiTypeArray?.length && <Types types={aiTypeArray} />}
      notes={{ tipKey: 'ai_pay_tip' }}
      onPay={toPay}
    >
      {model && <ModelCard model={model} />}
    </PurchaseScaffold>
  );
});

const ModelCard = ({ model: { logo, name, info } }: { model: AiModuleEntity }) => (
  <Card className="flex shrink-0 items-center gap-14 p-14">
    <NetworkImage src={logo} className="h-64 w-62 rounded-8 round-sign" />
    <div className="min-w-0">
      <h2 className="font-medium text-16">{name}</h2>
      <p className="mt-4 text-14 text-faint">{info}</p>
    </div>
  </Card>
);

const Types = ({ types }: { types: readonly AiTypeEntity[] }) => (
  <div className="mb-16 flex">
    {types.map(({ id, logo, name, info }) => (
      <div key={id} className="flex min-w-0 flex-1 flex-col items-center px-4 text-center">
        <NetworkImage src={logo} className="size-40 rounded-full" />
        <h3 className="mt-6 text-14">{name}</h3>
        <p className="text-12 text-faint">{info}</p>
      </div>
    ))}
  </div>
);
