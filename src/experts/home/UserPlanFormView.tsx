/*
 * Shows an expert's plan form: the record, the current issue and the earlier ones. A single load,
 * made by the view, feeds all of it; pulling the list reloads it, and buyIssue receives it along
 * with the issue. The same issueCard draws current and past issues.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { pages } from '../../core/pages';
import { Card } from '../../kit/Card';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingExpertList } from '../../kit/state/LoadingExpertList';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import type { ExpertPlanFormEntity } from '../../plans/ExpertPlanFormEntity';
import { PlanApi } from '../../plans/PlanApi';
import type { PlanFormIssueEntity } from '../../plans/PlanFormIssueEntity';
import { ResultStamp } from '../../plans/ResultStamp';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { buyIssue } from './buyIssue';
import { IssueCard } from './IssueCard';
import { RecordCard } from './RecordCard';
import { useHome } from './UserHomeController';

/** The tab with an expert's plan form: how it has gone, the issue on sale or under way, and those before. */
export const UserPlanFormView = observer(() => {
  const expertId = useHome().data?.expertId ?? '';
  // The load is made once and keeps the expert's id from the first drawing, so the person has to
  // be known by then.
  const [form] = useState(() => new Loaded(how => PlanApi.getPlanFormList(expertId, how), { personal: true }));
  useVisits(form);
  // Before the first answer there is no value, and the empty object leaves both undefined. Below,
  // only a list of length 0 hides the current issue; one without a list stays, as IssueCard copes
  // with that.
  const { current, history } = form.value ?? {};
  // An issue whose stages are still to come has nothing to show.
  const latest = current?.list?.length === 0 ? null : current;
  // Past issues are also given the current issue's stage, not one of their own, and 0 if there is
  // no current issue.
  const issueCard = (issue: PlanFormIssueEntity) => (
    <IssueCard
      key={issue.issueId}
      issue={issue}
      stage={current?.issueStage ?? 0}
      onBuy={() => void buyIssue(issue.issueId ?? 0, form)}
    />
  );
  // The data is falsy when there is neither an issue to show nor a history, since a history of
  // length 0 counts as nothing.
  return (
    <RefreshList onRefresh={form.reload}>
      <LoadingWidget load={form} data={latest || history?.length} loadingView={<LoadingExpertList />}>
        {form => (
          <div className="pb-100">
            {FeatureSwitches.expertRecord && <FormRecord form={form} />}
            {latest && <Issues title="最新期次">{issueCard(latest)}</Issues>}
            {!!history?.length && <Issues title="历史期次">{history.map(issueCard)}</Issues>}
          </div>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});

/**
 * The gap of 16 less the title's margin of 4 leaves 12 under the title, while the cards stay 16
 * apart.
 */
const Issues = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card className="mx-8 mt-8 flex flex-col gap-16 p-16">
    <h2 className="-mb-4 font-semibold text-16">{title}</h2>
    {children}
  </Card>
);

/**
 * Without marks this is false, which React draws as nothing. Missing figures become empty texts,
 * so the card keeps its three columns.
 */
const FormRecord = ({ form: { mark, tag, profit, profitTitle, maxRed } }: { form: ExpertPlanFormEntity }) =>
  !!mark?.length && (
    <RecordCard
      title="计划单战绩"
      figures={[
        [tag ?? '', '当前状态'],
        [profit ?? '', profitTitle ?? ''],
        [maxRed ?? '', '最高连红'],
      ]}
      results={mark.map(({ state, issueId }, i) => ({
        key: issueId ?? i,
        stamp: <ResultStamp labelType="planForm" status={state} width={28} fontSize={10} />,
        // Leads to the same page as the link on an issue's card.
        onTap: () => void pages.push('/expert/planForm/detail', { args: issueId }),
      }))}
    />
  );
