import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { User } from '../account/User';
import { container } from '../core/Container';
import { usePage } from '../core/PageStackView';
import { AssetImage } from '../kit/AssetImage';
import { RefreshList } from '../kit/list/RefreshList';
import { useLoad } from '../kit/list/useLoad';
import { useVisits } from '../kit/list/useVisits';
import { AdBanner } from '../resources/banner/AdBanner';
import { MyEntries } from './MyEntries';
import { MyHeader } from './MyHeader';
import { MyNumbers } from './MyNumbers';
import { MyTabController } from './MyTabController';
import { MyVipCard } from './MyVipCard';
import { WebGames } from './WebGames';

/** The tab "我的": who the user is, what they have, and the way to all that is theirs. */
export default observer(function MyTabView() {
  const { signal } = usePage();
  const [{ coupons, list, reload }] = useState(() =>
    container.put('MyTabController', () => new MyTabController(), { signal }),
  );
  useLoad(coupons, User.profile);
  useVisits(coupons, User.profile);
  return (
    <div className="relative h-full bg-ground">
      <AssetImage name="my_header_bg.png" className="absolute inset-x-0 top-0 w-full" />
      <div className="relative h-full pt-[env(safe-area-inset-top)]">
        <RefreshList handle={list} onRefresh={reload}>
          <MyHeader />
          <MyNumbers coupons={coupons.value?.length ?? 0} />
          <MyVipCard />
          <div className="grow rounded-t-10 bg-ground px-8 pb-50 shadow-[0_-2px_12px_#0f499f14]">
            <MyEntries>
              <WebGames />
            </MyEntries>
            <AdBanner pageKey="my" eventId="ggw_wd" className="mt-8" />
          </div>
        </RefreshList>
      </div>
    </div>
  );
});
