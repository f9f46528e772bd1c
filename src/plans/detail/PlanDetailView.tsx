/*
 * Draws a plan in reading order and lets its readable flag decide what follows the text. A
 * readable plan gets a button to report it and, if the app's settings allow, the expert's other
 * plans; one that is still closed gets the switch for following its matches and the subscription
 * bar. Taps on the expert and the switch go to the page's controller. The padding at the end
 * depends on the footer: 124 when that has content, 88 when it has none, and nothing without a
 * footer.
 */
import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { useFound } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { Switch } from '../../kit/Switch';
import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { FriendlyTip } from '../../resources/FriendlyTip';
import { SubsBar } from '../../subscriptions/SubsBar';
import { PlanCard } from '../PlanCard';
import type { PlanInfoEntity } from '../PlanInfoEntity';
import { fromViewpoint } from '../picks/PlanItemModel';
import { PlanPicksView } from '../picks/PlanPicksView';
import { PlanContentBlock } from './PlanContentBlock';
import { PlanDetailController } from './PlanDetailController';
import { PlanHeader } from './PlanHeader';

interface Props {
  plan: PlanInfoEntity;
  /**
   * Only handed on to the header, which attaches it; the page measures that row to switch its bar.
   */
  expertRow: Ref<HTMLDivElement>;
}

/** All of a plan from its title to the expert's other plans. */
export const PlanDetailView = observer(({ plan, expertRow }: Props) => {
  // Looked up, not passed in, so this view has to stand within a page that has created the
  // controller.
  const controller = useFound(PlanDetailController);
  // One model serves all the matches: it holds the picks of the whole plan, and PlanPicksView
  // keeps those with its own matchId. The plan's status counts only for a match that has no picks.
  const model = fromViewpoint(plan);
  return (
    <article className={`flex grow flex-col ${room(plan)}`}>
      <PlanHeader plan={plan} expertRow={expertRow} onExpert={controller.clickToExpert} />
      <div className="h-24" />
      {plan.matchBries?.map(match => (
        <PlanPicksView key={match.matchId} match={match} model={model} />
      ))}
      <div className={plan.matchBries?.length ? 'h-4' : 'h-18'} />
      <PlanContentBlock plan={plan} />
      {plan.readable ? (
        <button
          type="button"
          className="mt-8 flex h-40 items-center gap-4 px-16 text-12 text-faint"
          onClick={() => void report(plan)}
        >
          <AssetImage name="report_plan.png" width={15} />
          举报观点
        </button>
      ) : (
        <div className="px-16 pt-16">
          <div className="flex h-52 items-center justify-between rounded-8 bg-[#f5f7fa] px-16 text-16">
            自动关注比赛
            <Switch label="自动关注比赛" on={controller.focusMatch} onChange={controller.toggleFocusMatch} />
          </div>
          <SubsBar expertId={plan.expertId ?? ''} className="mt-16" />
        </div>
      )}
      <FriendlyTip tipKey="viewpoint_tip" />
      {plan.readable && !!plan.pushPlan?.length && AppConfig.current.showRelative && FeatureSwitches.expert && (
        <section className="mt-10 grow bg-ground pb-50">
          <h3 className="px-16 py-10 font-semibold text-16">
            该专家的其他方案<small className="font-normal text-12 text-sub">({plan.pushPlan.length})</small>
          </h3>
          {plan.pushPlan.map(other => (
            <PlanCard key={other.id} row={other} hideExpert />
          ))}
        </section>
      )}
    </article>
  );
});

/** For what the footer hides of the end. */
const room = ({ hasFooter, footerContent }: PlanInfoEntity) => (hasFooter ? (footerContent ? 'pb-124' : 'pb-88') : '');

/**
 * Fills the report in with two lines that tell which plan is meant. A missing name becomes an
 * empty text, as the template would otherwise print the word null: plan 7 without a name gives
 * 方案ID：7 and then a bare 专家名称：.
 */
const report = ({ planId, expertName }: PlanInfoEntity) =>
  pages.push('/my/reportChoice', { args: `方案ID：${planId}\n专家名称：${expertName ?? ''}` });
