import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AvatarNameLabel } from '../account/AvatarNameLabel';
import { Loaded } from '../core/Loaded';
import { usePage } from '../core/PageStackView';
import { pages } from '../core/pages';
import { oneLine } from '../core/text';
import { AssetImage } from '../kit/AssetImage';
import { Card } from '../kit/Card';
import { EmptyView } from '../kit/state/EmptyView';
import { PackageChoice } from '../payments/page/PackageChoice';
import { PurchaseScaffold } from '../payments/page/PurchaseScaffold';
import { buySubscription } from './buySubscription';
import { SubsApi } from './SubsApi';
import type { SubsExpertEntity } from './SubsExpertEntity';

/** Subscribes to what an expert publishes. */
export default observer(function SubsPayPage({ args: expertId }: { args: string }) {
  const page = usePage();
  const [offer] = useState(() => new Loaded(how => SubsApi.getSubsDetail(expertId, how)));
  const expert = offer.value;
  const [choice] = useState(() => new PackageChoice(() => offer.value?.ideaExpertSubs?.slice(0, 3) ?? [], 1));

  const toPay = async () => {
    if (!(await buySubscription(expertId, choice.chosen!.id ?? 0, offer))) return;
    if (pages.top !== page) return page.close();
    // Whoever came from the expert's home page finds it once, and not again behind itself.
    const below = pages.openPages.at(-2);
    if (below?.name === '/user/page') below.close(undefined, 'replaced');
    void pages.replace('/user/page', { args: expertId, params: { type: '2', index: 'dingyue' } });
  };
  return (
    <PurchaseScaffold
      title={`${expert?.name ?? ''}专享服务`}
      look="gold"
      background="subscribe_background.png"
      load={offer}
      packages={choice.packages().map(({ timeDay, prices, needPrices, min }) => ({
        name: timeDay,
        price: prices,
        payPrice: needPrices ?? '',
        note: min,
      }))}
      choice={choice}
      benefits={<Benefits monthly={choice.packages()[2]?.min} />}
      notes={{ tipKey: 'subs_detail', title: '订阅须知' }}
      onPay={toPay}
    >
      {expert ? <ExpertCard expert={expert} /> : offer.phase === 'ready' && <EmptyView fill />}
    </PurchaseScaffold>
  );
});

const ExpertCard = ({ expert: { logo, id, name, tagList, info } }: { expert: SubsExpertEntity }) => (
  <Card className="shrink-0 p-14">
    <AvatarNameLabel
      logo={logo}
      userId={id}
      name={name}
      tags={tagList}
      avatarClass="size-52"
      nameClass="font-medium text-16"
      index="dingyue"
    />
    {info && <p className="wrap-anywhere mt-8 line-clamp-3 text-12 text-faint">简介：{oneLine(info)}</p>}
  </Card>
);

const Benefits = ({ monthly }: { monthly: string | null | undefined }) => (
  <>
    <h2 className="text-center font-medium text-16 text-[#6a3313]">专家订阅权益</h2>
    <ul className="my-16 flex text-center">
      {[
        ['精选比赛', '热门比赛优质解析'],
        ['方案免费', '每日足篮方案免费看'],
        ['超高性价比', monthly ? `每月${monthly}` : '每月最低可省888球币'],
      ].map(([title, text], i) => (
        <li key={title} className="flex min-w-0 flex-1 flex-col items-center px-2">
          <AssetImage name={`subs_icon_${i + 1}.png`} width={40} />
          <h3 className="mt-6 font-bold text-14">{title}</h3>
          <p className="text-balance text-11 text-faint">{text}</p>
        </li>
      ))}
    </ul>
  </>
);
