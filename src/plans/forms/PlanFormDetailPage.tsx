/*
 * Loads one issue of a plan form and draws its expert, its result and its stages. The page owns
 * the loaded detail and gives it down as plain props. Each stage reuses the match view of expert
 * plans, but with a model of type planForm, which leaves the result to a single stamp on the
 * stage.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { toChn } from '../../core/text';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { NetworkImage } from '../../kit/NetworkImage';
import { PageFrame } from '../../kit/PageFrame';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { IssueResult } from '../IssueResult';
import { PlanApi } from '../PlanApi';
import type { PlanFormDetailEntity } from '../PlanFormEntity';
import type { PlanFormItemEntity } from '../PlanFormIssueEntity';
import { PlanPicksView } from '../picks/PlanPicksView';
import { ResultStamp } from '../ResultStamp';

/** An issue of an expert's plan form, stage by stage. */
export default observer(function PlanFormDetailPage({ args: issueId }: { args: number }) {
  // The state's initializer runs once, so the detail outlives redraws instead of being requested
  // again. It also keeps the first issueId: another issue needs a page mounted anew.
  const [detail] = useState(() => new Loaded(how => PlanApi.getPlanFormDetail(issueId, how), { personal: true }));
  useVisits(detail);
  return (
    <PageFrame title="计划详情" className="bg-white" barClass="border-line border-b-[0.5px]">
      <RefreshList onRefresh={detail.reload}>
        <LoadingWidget load={detail}>{detail => <Detail detail={detail} />}</LoadingWidget>
      </RefreshList>
    </PageFrame>
  );
});

/**
 * The issue's result shows only for states 2 and 3, a hit and a miss; a running issue, state 1,
 * goes straight to its stages. Without an issue, only the expert is left.
 */
const Detail = ({ detail: { expertLogo, expertName, planListIssue: issue } }: DetailProps) => (
  <div className="px-16 pt-15 pb-[calc(16px+env(safe-area-inset-bottom))]">
    <p className="mb-18 flex items-center gap-8 font-medium">
      <NetworkImage src={expertLogo} fallback="my_person.png" className="size-40 rounded-full" />
      <span className="truncate">{expertName}</span>
    </p>
    {(issue?.state === 2 || issue?.state === 3) && <IssueResult issue={issue} />}
    {issue?.list?.map(stage => (
      <Stage key={stage.stage} stage={stage} />
    ))}
  </div>
);

interface DetailProps {
  detail: PlanFormDetailEntity;
}

/**
 * The model is built by hand here, as fromViewpoint does it for plans. Its picks always count as
 * readable, and the stage's state stands in for a match without picks of its own. The section has
 * to stay relative, because the stamp is placed against its corner.
 */
const Stage = ({ stage }: { stage: PlanFormItemEntity }) => (
  <section className="relative mt-8 rounded-10 bg-ground pb-4">
    <h2 className="px-16 pt-12 pb-10 font-medium text-14">阶段{toChn(stage.stage)}</h2>
    <hr className="mx-16 mb-10 border-line border-t-[0.5px]" />
    {stage.matchBries?.map(match => (
      <PlanPicksView
        key={match.matchId}
        match={match}
        model={{ itemShow: stage.itemShow, readable: true, status: stage.state, type: 'planForm' }}
      />
    ))}
    <ResultStamp
      labelType="planFormDetail"
      status={stage.state}
      width={28}
      fontSize={10}
      className="absolute top-16 right-16"
    />
  </section>
);
