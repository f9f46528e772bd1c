import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { User } from '../account/User';
import { container } from '../core/Container';
import { usePage } from '../core/PageStackView';
import { AssetImage } from '../kit/AssetImage';
import { RefreshList } from '../kit/list/RefreshList';
import { useLoad } from '../kit/list/useLoad';
import { useVisits } from '../kit/list/useVisits';
import { AdBanner } from '../resources/banner/AdBanner';
import { newestVersion } from '../resources/newestVersion';
import { MyEntries } from './MyEntries';
import { MyHeader } from './MyHeader';
import { MyNumbers } from './MyNumbers';
import { MyTabController } from './MyTabController';
import { MyVipCard } from './MyVipCard';
import { WebGames } from './WebGames';

/** How much higher a pull makes the picture behind the header, at most. */
const mostStretch = 100;

/** The tab "我的": who the user is, what they have, and the way to all that is theirs. */
export default observer(function MyTabView() {
  const { signal } = usePage();
  const [{ coupons, list, reload }] = useState(() =>
    container.put('MyTabController', () => new MyTabController(), { signal }),
  );
  useLoad(coupons, User.profile, newestVersion);
  useVisits(coupons, User.profile);

  const picture = useRef<HTMLDivElement>(null);
  function stretch(distance: number, duration: number) {
    // A pull may end as the tab goes away.
    if (!picture.current) return;
    const { offsetHeight, style } = picture.current;
    style.transitionDuration = `${duration}ms`;
    style.transform = `scale(${1 + Math.min(distance, mostStretch) / offsetHeight})`;
  }
  return (
    <div className="relative h-full overflow-clip bg-ground">
      <div ref={picture} className="absolute inset-x-0 top-0 origin-top transition-transform ease-out">
        <AssetImage name="my_header_bg.png" className="w-full" />
      </div>
      <div className="relative h-full pt-[env(safe-area-inset-top)]">
        <RefreshList handle={list} onRefresh={reload} onPull={stretch}>
          <MyHeader />
          <MyNumbers coupons={User.isLogin ? (coupons.value?.length ?? null) : 0} />
          <MyVipCard />
          <div className="grow rounded-t-10 bg-ground px-8 pb-8 shadow-[0_-2px_12px_#0f499f14]">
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
