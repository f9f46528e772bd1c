/*
 * Shows what an expert writes about one sport. The paged history is the frame, and the chart, the
 * record and the latest plans are its children, the first two only if a feature switch is on. An
 * ExpertPlansController holds the loads behind these parts, and each part takes its own from
 * there. Latest and past plans go through the same PlanRow, so both blocks look alike.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useController } from '../../core/PageStackView';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { PlanCell } from '../../plans/PlanCell';
import type { Rows } from '../../plans/Rows';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { ExpertPlansController } from './ExpertPlansController';
import { ExpertRateChart } from './ExpertRateChart';
import { ExpertRecordCard } from './ExpertRecordCard';
import { useHome } from './UserHomeController';
import { withSubsBar } from './withSubsBar';

interface Props {
  plans: ExpertPlansController;
}

/** A tab with what an expert writes about one sport: how it has gone, the plans on sale and those before. */
export const UserPlanView = observer(({ sportsId }: { sportsId: number }) => {
  const { data } = useHome();
  // The expert's id is read when the controller is made, so the person has to be known by then;
  // otherwise the id is empty.
  const plans = useController(() => new ExpertPlansController(data?.expertId ?? '', sportsId));
  useVisits(plans.rates, plans.record, plans.latest, plans.history);
  // Each part follows only its own answer.
  return (
    <PagedRows
      list={plans.history}
      cell={HistoryRow}
      empty={<NoHistory plans={plans} />}
      loadingView={<LoadingExpertList />}
      onRefresh={plans.refresh}
      rowHeight={150}
      {...withSubsBar}
    >
      {FeatureSwitches.expertRecord && (
        <>
          <ExpertRateChart rates={plans.rates} />
          <ExpertRecord plans={plans} />
        </>
      )}
      <LatestPlans plans={plans} />
    </PagedRows>
  );
});

/**
 * An empty history doesn't make an empty tab: with latest plans above, the message would
 * contradict them, so it is left out.
 */
const NoHistory = observer(
  ({ plans: { latest } }: Props) => !latest.value?.length && <EmptyView text="暂无相关方案" fill />,
);

const ExpertRecord = observer(({ plans: { record, sportsId } }: Props) => {
  useLoad(record);
  // Holds the place of the card while it loads. Afterwards the card needs at least one
  // achievement, so a load that ends without a value leaves nothing here.
  if (record.phase === 'loading') return <ShimmerBox className="mx-8 mt-8 h-184 shrink-0 rounded-8" />;
  return !!record.value?.achievement?.length && <ExpertRecordCard record={record.value} sportsId={sportsId} />;
});

const LatestPlans = observer(({ plans: { latest } }: Props) => {
  useLoad(latest);
  // Nothing is drawn until there is a value. Of three plans, the first gets the title with the
  // number 3 and the round top, the third the round bottom and no line under it.
  return latest.value?.map((plan, i, { length }) => (
    <PlanRow key={plan.id} row={plan} first={i === 0} last={i === length - 1}>
      最新方案（{length}）
    </PlanRow>
  ));
});

/**
 * Every row is handed the title, but PlanRow shows it only on the first, so it stands once over
 * the block.
 */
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
