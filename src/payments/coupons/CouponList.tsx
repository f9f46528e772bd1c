/*
 * Loads the coupons of one status through PayApi.myCoupons and shows them as CouponCards. A single
 * Loaded holds them, and its renew is what the pull-down, the load at the end and the
 * RefreshHandle are given.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { GroupedList } from '../../kit/list/GroupedList';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { PayApi } from '../PayApi';
import { CouponCard } from './CouponCard';

interface Props {
  /** 1 for the coupons that serve or will serve, 0 for the others. */
  status: number;
  empty: string;
}

/** Coupons of the user, which come in one piece. The list pulls itself down as it opens. */
export const CouponList = observer(({ status, empty }: Props) => {
  // Made once per mount: a later change of status would not reach the request, so each status
  // needs a list of its own.
  const [coupons] = useState(() => new Loaded(how => PayApi.myCoupons(status, how), { personal: true }));
  const [handle] = useState(() => new RefreshHandle(coupons.renew));
  // The void makes the effect return nothing, since React would take a returned value for a
  // cleanup. Coupons that are past the loading phase by then cause no pull.
  useEffect(() => void (coupons.phase === 'loading' && handle.refresh()), [coupons, handle]);
  useVisits(coupons);

  // A value that is still missing counts as no rows, and without rows onLoad stays undefined.
  const rows = coupons.value ?? [];
  return (
    <RefreshList
      handle={handle}
      onRefresh={coupons.renew}
      onLoad={rows.length ? coupons.renew : undefined}
      more={false}
      noMoreText="没有更多优惠券了~"
    >
      <LoadingWidget load={coupons} data={rows.length} loadingView={null} emptyView={empty}>
        {() => (
          <div className="px-12">
            <GroupedList sections={[{ key: 'coupons', rows }]} cell={CouponCard} rowHeight={136} />
          </div>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});
