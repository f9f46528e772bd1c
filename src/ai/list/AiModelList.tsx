import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import type { RefreshHandle } from '../../kit/list/RefreshHandle';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { BannerCarousel } from '../../resources/banner/BannerCarousel';
import { resourceList } from '../../resources/resourceList';
import { AiApi } from '../AiApi';
import { AiModelCard } from './AiModelCard';

/** The AI models on offer, with the user's access to them, under their banners. */
export const AiModelList = observer(({ handle }: { handle?: RefreshHandle }) => {
  const [models] = useState(() => new Loaded(AiApi.modelAll, { personal: true }));
  const banners = resourceList('app_ai');
  useLoad(banners);
  // A model may have been opened.
  useVisits(models);

  const reload = async () => {
    const [isLoaded] = await Promise.all([models.reload(), banners.reload()]);
    return isLoaded;
  };
  return (
    <RefreshList onRefresh={reload} {...(handle && { handle })}>
      {/* In a tab no bar keeps them from the edge. */}
      {handle && <div className="h-8 shrink-0" />}
      {banners.phase === 'loading' && <ShimmerBox className="mx-8 aspect-343/120 shrink-0 rounded-8" />}
      {!!banners.value?.length && (
        <BannerCarousel carousels={banners.value} aspectRatio={359 / 120} margin={8} radius={8} eventId="sycj_lbt" />
      )}
      <div className="h-8 shrink-0" />
      <LoadingWidget load={models}>
        {rows => (
          <div className="flex flex-col gap-8 px-8 pb-50">
            {rows.map((model, i) => (
              <AiModelCard key={model.type} model={model} number={i + 1} />
            ))}
          </div>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});
