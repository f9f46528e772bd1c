import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { PagedList } from '../../core/PagedList';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { useLoad } from '../../kit/list/useLoad';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { PlanApi } from '../../plans/PlanApi';
import { PlanCell } from '../../plans/PlanCell';
import type { Rows } from '../../plans/Rows';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { ExpertApi } from '../ExpertApi';
import { ExpertRateChart } from './ExpertRateChart';
import { ExpertRecordCard } from './ExpertRecordCard';
import { useHome } from './UserHomeController';
import { withSubsBar } from './withSubsBar';

/** A tab with what an expert writes about one sport: how it has gone, the plans on sale and those before. */
export const UserPlanView = observer(({ sportsId }: { sportsId: number }) => {
  const expertId = useHome().data?.expertId ?? '';
  const [{ latest, record, history }] = useState(() => ({
    latest: new Loaded(how => PlanApi.getExpertNewViews(expertId, sportsId, how), { personal: 'partly' }),
    record: new Loaded(how => ExpertApi.getExpertRecord(expertId, sportsId, how)),
    history: new PagedList((page, how) => PlanApi.getPlanHistory(expertId, sportsId, page, how), { size: 30 }),
  }));
  useLoad(latest, record);

  async function refresh() {
    const done = await Promise.all([latest, record, history].map(load => load.reload()));
    return done.every(Boolean);
  }

  const plans = latest.value ?? [];
  return (
    <PagedRows
      list={history}
      cell={HistoryRow}
      empty={plans.length ? null : <EmptyView text="暂无相关方案" fill />}
      loadingView={<LoadingExpertList />}
      onRefresh={refresh}
      rowHeight={150}
      {...withSubsBar}
    >
      {FeatureSwitches.expertRecord && (
        <>
          <ExpertRateChart expertId={expertId} sportsId={sportsId} />
          {record.phase === 'loading' && <ShimmerBox className="mx-8 mt-8 h-184 shrink-0 rounded-8" />}
          {!!record.value?.achievement?.length && <ExpertRecordCard record={record.value} sportsId={sportsId} />}
        </>
      )}
      {plans.map((plan, i) => (
        <PlanRow key={plan.id} row={plan} first={i === 0} last={i === plans.length - 1}>
          最新方案（{plans.length}）
        </PlanRow>
      ))}
    </PagedRows>
  );
});

const HistoryRow = (props: CellProps<Rows>) => <PlanRow {...props}>历史方案</PlanRow>;

/** A plan in a block, whose first one stands under the title. */
const PlanRow = ({ row, first, last, children: title }: CellProps<Rows> & { children: ReactNode }) => (
  <div className={`mx-8 bg-white px-12 ${first ? 'mt-8 rounded-t-8' : ''} ${last ? 'rounded-b-8' : ''}`}>
    {first && <h2 className="pt-12 font-semibold text-16">{title}</h2>}
    <div className={`pt-8 ${last ? '' : 'border-line border-b-[0.5px]'}`}>
      <PlanCell row={row} hideExpert />
    </div>
  </div>
);
