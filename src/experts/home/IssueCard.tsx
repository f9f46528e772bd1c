/*
 * Draws one issue of a plan form as a card whose layout hangs on the sale state that saleOf works
 * out. While that is 'open' or 'waiting', the card has no link and lists only missed stages;
 * otherwise it leads to the detail page and lists them all. The sale box takes its words from
 * saleText and gets a buy button only if isOnSale agrees. The purchase itself is left to onBuy.
 */
import { pages } from '../../core/pages';
import { toChn } from '../../core/text';
import { wholePercent } from '../../core/wholePercent';
import { AssetImage } from '../../kit/AssetImage';
import { IssueResult } from '../../plans/IssueResult';
import { issueStates } from '../../plans/issueStates';
import type { PlanFormIssueEntity } from '../../plans/PlanFormIssueEntity';
import { StageTable } from './StageTable';
import { isOnSale, type Sale, saleOf } from './saleOf';

const { running, hit, missed } = issueStates;

interface Props {
  issue: PlanFormIssueEntity;
  /** That of the expert's current issue. */
  stage: number;
  onBuy: () => void;
}

/** An issue of a plan form. Once there is something to read, it leads to its stages. */
export function IssueCard({ issue, stage, onBuy }: Props) {
  const { issueId, issueState, list } = issue;
  // May be empty, and then the sale box is left out. While waiting, the tag on the box names the
  // stage after the current one: with stage 2 it shows 3, in the other states 2.
  const sale = saleOf(issue);
  /** Until the next stage begins, only those that have missed are shown. */
  const isToCome = sale === 'open' || sale === 'waiting';
  // A missing list counts as empty, so no table is drawn rather than a bare heading. Of two missed
  // stages and a running one, an open sale leaves the two, a closed one all three.
  const stages = (list ?? []).filter(({ state }) => !isToCome || state === missed);
  // The link is a button stretched over the card, not one around it, because buttons can't be
  // nested. The sale box is positioned and comes later, so it lies above the link and takes its
  // own taps.
  return (
    <article className="relative flex flex-col gap-8">
      {!isToCome && (
        <button
          type="button"
          aria-label={`${issue.issue ?? 0}期`}
          className="-inset-x-16 absolute! inset-y-0"
          onClick={() => void pages.push('/expert/planForm/detail', { args: issueId })}
        />
      )}
      <h3 className="flex items-center justify-between text-[#39407e]">
        [{issue.issue ?? 0}期]
        {issueState !== running && <span className="text-12 text-sub">{issue.matchTime}</span>}
      </h3>
      {(issueState === hit || issueState === missed) && <IssueResult issue={issue} />}
      {sale && (
        <div className="relative flex h-60 items-center justify-center rounded-4 border-[0.5px] border-brand/50 bg-brand/10 px-14 font-medium text-brand">
          <span className="absolute top-0 left-0 min-w-55 px-6 text-center text-10 text-white leading-17">
            <AssetImage name="plan_form_tag.png" className="absolute inset-0 size-full" />
            <span className="relative">阶段{toChn(stage + (sale === 'waiting' ? 1 : 0))}</span>
          </span>
          <span className="flex-1 text-center">{saleText(issue, sale)}</span>
          {isOnSale(issue) && (
            <button
              type="button"
              className="touch-40 flex h-30 items-center gap-2 rounded-4 bg-brand px-8 text-13 text-white"
              onClick={onBuy}
            >
              <AssetImage name="plan_coin.png" width={16} />
              {issue.price?.toFixed(2)}解锁
            </button>
          )}
        </div>
      )}
      {stages.length > 0 && <StageTable stages={stages} />}
    </article>
  );
}

function saleText({ minReturn }: PlanFormIssueEntity, sale: Sale) {
  if (sale === 'closed') return '比赛已开始，暂不可购买';
  // Any state but 'closed' and 'waiting' ends up with the promised return.
  return sale === 'waiting' ? '等待发布' : `回报率不低于${wholePercent(minReturn)}%`;
}
