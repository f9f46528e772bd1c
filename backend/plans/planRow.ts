import { recordOf } from '../experts/ExpertRecord.ts';
import { expertFields, liveFields } from '../experts/expertFields.ts';
import { bestSaving, couponsOf } from '../payments/Coupon.ts';
import { scenes } from '../payments/Shop.ts';
import type { Call } from '../world/Call.ts';
import { minute, writeTime } from '../world/calendar.ts';
import { isFamous } from '../world/isFamous.ts';
import { briefOf } from './matches.ts';
import type { Plan } from './Plan.ts';
import { offerNames, termsOf } from './terms.ts';
import { titleOf } from './texts.ts';

const money = (coins: number) => coins.toFixed(2);

/** How many plans the figures beside a plan cover. */
const recent = 10;

/** A plan as all lists show it. */
export function planRow(plan: Plan, call: Call) {
  const { now, user } = call;
  const { price, real, activityId } = termsOf(plan);
  const record = recordOf(plan.expert, plan.sportsId, call);
  const [hits, back] = [record.hits(recent), record.back(recent)];
  const saving = user && now < plan.begin ? bestSaving(couponsOf(user), scenes.plan, real, now) : 0;
  return {
    ...expertFields(plan.expert, plan.sportsId, call),
    ...liveFields(plan.expert, call),
    activityId,
    activityName: activityId && offerNames.get(activityId),
    expertBackRatio: back.total ? back.percent.toFixed(2) : null,
    expertBackRatioN: String(back.total),
    expertWinRatio: hits.total ? hits.percent.toFixed(2) : null,
    expertWinRatioN: String(hits.total),
    matchBries: plan.matches.map(match => briefOf(match, now)),
    planId: plan.id,
    planPublicTime: writeTime(plan.publishedAt),
    planStatus: plan.result(now),
    planTitle: titleOf(plan),
    playType: String(plan.play.code),
    playTypeName: plan.play.name,
    price: money(price),
    priceCoupon: saving ? money(real - saving) : null,
    priceReal: money(real),
    sportsId: plan.sportsId,
    pv: interestIn(plan, call),
  };
}

const pace = 10 * minute;

/** How many have looked at it: more and more, until it ends. */
function interestIn(plan: Plan, { world, now }: Call) {
  const random = plan.random('interest');
  const crowd = plan.matches[0]!.fixture.league.level === 'first' ? random.between(1, 30) : 1;
  const fame = isFamous(world.seed, plan.id) ? 3001 : 1;
  const time = Math.min(plan.end, Math.floor(now / pace) * pace);
  const share = Math.max(0, time - plan.publishedAt) / (plan.end - plan.publishedAt);
  return Math.round(random.between(40, 900) * Math.max(crowd, fame) * share);
}
