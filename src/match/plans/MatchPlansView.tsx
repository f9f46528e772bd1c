import { observer } from 'mobx-react-lite';
import { LoginFirst } from '../../account/LoginFirst';
import { useController, useFound } from '../../core/PageStackView';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { SegmentedSelector } from '../../kit/tabs/SegmentedSelector';
import { ExpertIntroCard } from '../../plans/ExpertIntroCard';
import { PlanCard } from '../../plans/PlanCard';
import type { Rows } from '../../plans/Rows';
import { onEvent } from '../../platform/analytics';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';
import { MatchLiveStreamController } from '../video/MatchLiveStreamController';
import { HotExperts } from './HotExperts';
import { MatchPlansController } from './MatchPlansController';

/** The tab 方案 of a match. */
export default observer(function MatchPlansView() {
  const match = useMatch();
  const live = useFound(MatchLiveStreamController);
  const plans = useController(() => new MatchPlansController(match, live));
  const { current, tabs, index } = plans;
  if (!current) {
    return (
      <div className="pt-40">
        <LoadingExpertList />
      </div>
    );
  }

  const { label, ads, list, handle } = current;
  return (
    <PagedRows
      list={list}
      handle={handle}
      cell={PlanRow}
      loadingView={<LoadingExpertList />}
      empty={label === '关注' ? followedEmpty : label === '免费' ? '暂无免费方案' : '暂无相关方案'}
      above={
        <SegmentedSelector
          items={tabs.map(tab => tab.label)}
          index={index}
          onChanged={index => {
            onEvent('bsxq', { bsxq: String(index + 13) });
            plans.show(index);
          }}
          className="sticky top-0 z-2 h-40 shrink-0 justify-around bg-white"
        />
      }
    >
      {ads !== null && (
        <AdBanner pageKey={`match_${match.sport.key}_方案_${ads}`} className="mx-8 mt-8" eventId="ggw_bsxq_gd" />
      )}
      {label === '热门' && list.phase !== 'loading' && <HotExperts />}
      {label === '相关' && list.phase !== 'loading' && <ExpertIntroCard plans={plans.livePlans} />}
      <div className="h-8" />
    </PagedRows>
  );
});

const PlanRow = ({ row }: CellProps<Rows>) => <PlanCard row={row} hideMatches />;

const followedEmpty = (
  <LoginFirst>
    <EmptyView text="暂无相关方案" fill />
  </LoginFirst>
);
