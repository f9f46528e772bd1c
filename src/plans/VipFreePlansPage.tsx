/*
 * Shows members' plans as one list of cards under banners that lead to a single target. One loader
 * feeds the list, the pull to refresh and the views for loading and for no plans. The profile is
 * loaded beside it, since the choice of banners hangs on the user.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { User } from '../account/User';
import { Loaded } from '../core/Loaded';
import { doJump } from '../kit/jump';
import { type CellProps, GroupedList } from '../kit/list/GroupedList';
import { useLoad } from '../kit/list/useLoad';
import { useVisits } from '../kit/list/useVisits';
import { EmptyView } from '../kit/state/EmptyView';
import { LoadingExpertList } from '../kit/state/LoadingExpertList';
import { LoadingWidget } from '../kit/state/LoadingWidget';
import { FadingBannerScaffold } from '../resources/scaffold/FadingBannerScaffold';
import { useResources } from '../resources/useResources';
import { PlanApi } from './PlanApi';
import { PlanCard } from './PlanCard';
import type { Rows } from './Rows';

const freeForMembers = 7;

/** More than there are: the list comes whole. */
const all = 500;

/** The plans that members read for free. */
export default observer(function VipFreePlansPage() {
  // Held as state, so that every render works with the same loader; a new one each time would lose
  // the plans that have come.
  const [plans] = useState(
    () => new Loaded(how => PlanApi.getHotPlan(1, all, freeForMembers, {}, how), { personal: 'partly' }),
  );
  // The banners are those of members, or of those who are none.
  useLoad(User.profile);
  // Without a user the key ends in 0, as for a user who is no member; with isVip 1 it is
  // "vip_free_plan_1".
  const banners = useResources('app_lbt', `vip_free_plan_${User.userInfo?.isVip ?? 0}`);
  useVisits(plans);
  // Until plans have come, the count given to LoadingWidget is 0.
  const rows = plans.value?.rows ?? [];
  return (
    <FadingBannerScaffold
      title="会员免费专区"
      banners={banners}
      bannerHeight={166}
      fadeHeight={146}
      // The first one leads the way, whichever is on show.
      onBanner={() => doJump(banners[0]!.href ?? '')}
      onRefresh={plans.reload}
    >
      <LoadingWidget
        load={plans}
        data={rows.length}
        loadingView={<LoadingExpertList />}
        emptyView={
          <div className="mx-8 flex grow flex-col rounded-t-10 bg-white">
            <EmptyView text="暂无相关方案" fill />
          </div>
        }
      >
        {() => <GroupedList sections={[{ key: 'plans', rows }]} cell={Cell} rowHeight={200} />}
      </LoadingWidget>
    </FadingBannerScaffold>
  );
});

const Cell = ({ row }: CellProps<Rows>) => <PlanCard row={row} searchType={1} />;
