import { type Call, refuseMissing } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import type { Forecast } from './Forecast.ts';
import type { Plan } from './Plan.ts';
import { plansOf } from './Plans.ts';
import { planRow } from './planRow.ts';
import { isReadable, offers, termsOf, tooLate } from './terms.ts';
import { paidTextOf, summaryOf } from './texts.ts';

/** The picks for a match. What came true shows to all once it is known; what was picked only to those who may read it. */
export function playRecord(
  { match, play, offers: lines, choices, outcomes, ending }: Forecast,
  canRead: boolean,
  now: number,
) {
  const isOver = match.isOver(now);
  const blocks = lines.map(offer => ({
    line: offer.line,
    list: Object.entries(play.options).map(([i, n]) => ({
      i,
      n,
      o: offer.prices.get(i),
      r: isOver && outcomes.some(outcome => outcome.offer === offer && outcome.key === i) ? 1 : 0,
      s: canRead ? choices.findIndex(choice => choice.offer === offer && choice.key === i) + 1 : 0,
    })),
  }));
  return {
    matchId: match.fixture.id,
    playType: play.code,
    playTypeName: play.name,
    status: canRead && isOver ? ending.result : 0,
    [play.field]: play.isList ? blocks : blocks[0],
  };
}

/** A plan as its page shows it, with what the caller may read and buy. */
export function planInfo(plan: Plan | undefined, call: Call) {
  const { now, user, world } = call;
  if (!plan || plan.publishedAt > now) refuseMissing('方案不存在');
  const canRead = isReadable(plan, user, now);
  const canPay = !canRead && now < plan.begin;
  const text = paidTextOf(plan);
  return {
    ...planRow(plan, call),
    beginTime: writeTime(plan.begin),
    itemShow: plan.forecasts.map(forecast => playRecord(forecast, canRead, now)),
    planSummary: summaryOf(plan),
    feeContentCnt: text.length,
    feeContent: canRead ? text : null,
    isCanPay: canPay ? 1 : 0,
    isCanRead: canRead ? 1 : 0,
    isShowFooter: canRead ? 0 : 1,
    footerContent: canRead || canPay || plan.id % 3 ? null : tooLate,
    vipContent: termsOf(plan).activityId === offers.members ? '会员免费看' : null,
    pushPlan: plansOf(world)
      .current(plan.sportsId, now)
      .filter(other => other.expert === plan.expert && other !== plan && now < other.begin)
      .map(other => planRow(other, call)),
  };
}
