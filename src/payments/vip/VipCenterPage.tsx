import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { useController } from '../../core/PageStackView';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { followResource } from '../../resources/followResource';
import { FadingBannerScaffold } from '../../resources/scaffold/FadingBannerScaffold';
import { useResources } from '../../resources/useResources';
import { MemberCard } from './MemberCard';
import { MemberCards } from './MemberCards';
import { VipCenterController } from './VipCenterController';
import { VipPayBar } from './VipPayBar';

/** The membership: what it brings, and how to open it. */
export default observer(function VipCenterPage() {
  const center = useController(() => new VipCenterController());
  const banners = useResources('app_lbt', 'vip');
  useLoad(center.vip, center.cards, User.profile);
  useVisits(center.vip, User.profile);
  return (
    <div className="relative h-full">
      <FadingBannerScaffold
        title="会员中心"
        banners={banners}
        bannerHeight={132}
        onBanner={index => void followResource(banners[index]!)}
        onRefresh={center.reload}
      >
        <MemberCard />
        <MemberCards cards={center.cards.value ?? []} />
        <div className="h-70 shrink-0" />
      </FadingBannerScaffold>
      <VipPayBar />
    </div>
  );
});
