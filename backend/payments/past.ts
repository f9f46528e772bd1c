import type { Account } from '../account/Accounts.ts';
import { findModel } from '../ai/models.ts';
import { picksOf } from '../ai/picks.ts';
import { hasArticles } from '../experts/articles.ts';
import { expertsOf } from '../experts/Experts.ts';
import { soccer } from '../match/bySport.ts';
import { results } from '../plans/Forecast.ts';
import type { Plan } from '../plans/Plan.ts';
import { planFormsOf } from '../plans/PlanForms.ts';
import { plansOf } from '../plans/Plans.ts';
import { offers, openForMember, termsOf } from '../plans/terms.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import { type Buyer, type Scene, scenes, shopOf } from './Shop.ts';

/** What somebody did on an afternoon; false when there was nothing to their taste. */
type Step = (buyer: Buyer) => boolean;

const cheap = 30;

const recharge =
  (coins: number): Step =>
  ({ world, me, now }) => {
    const shop = shopOf(world);
    shop.recharge(me, shop.number(now), now, coins);
    return true;
  };

const buy =
  (scene: Scene, find: (buyer: Buyer) => string | number | undefined, couponId?: number): Step =>
  buyer => {
    const goods = find(buyer);
    if (goods) shopOf(buyer.world).buy(buyer, scene, String(goods), { couponId });
    return goods !== undefined;
  };

/** A plan with an offer that the buyer can get, and the result that shows it at work. */
const findPlan = ({ world, me, now }: Buyer, activityId: number, result: number) =>
  plansOf(world)
    .current(soccer, now)
    .find((plan: Plan) => {
      const { real, activityId: offer } = termsOf(plan);
      const isFollowed = me.people.has(plan.expert.userId);
      const fits = offer === activityId && isFollowed === (activityId === offers.followers);
      return fits && plan.begin > now && real < cheap && plan.ending.result === result;
    });

const unlockPlan: Step = buyer => {
  const plan = findPlan(buyer, offers.members, results.hit);
  if (plan) openForMember(plan, buyer);
  return plan !== undefined;
};

/** An issue that will need three stages. */
const findIssue = ({ world, now }: Buyer) =>
  planFormsOf(world)
    .all(now, 1)
    .find(issue => issue.isOnSale(now) && issue.price < cheap && issue.stages(Number.POSITIVE_INFINITY).length === 3);

function findPick({ world, now }: Buyer) {
  const model = findModel(1)!;
  const pick = picksOf(world, model, dayOf(now)).find(({ begin }) => begin > now);
  return pick && `${model.pick!.id}-${pick.id}`;
}

function findSubscription({ world }: Buyer) {
  const [expert] = expertsOf(world)
    .all.filter(hasArticles)
    .sort((a, b) => a.price - b.price);
  return `${expert!.expertId}-1`;
}

/** Lets an account buy of everything in two months, once with a coupon. */
export function livePast(me: Account, world: World, couponId: number) {
  /** By how many days ago somebody first wished to do it; each is done before the next. */
  const steps: readonly (readonly [daysAgo: number, step: Step])[] = [
    [61, recharge(350)],
    [60, buy(scenes.vip, () => '404')],
    [59, buy(scenes.subscription, findSubscription)],
    [58, buy(scenes.plan, buyer => findPlan(buyer, offers.firstPurchase, results.miss)?.id)],
    [50, buy(scenes.intelligence, () => '501')],
    [49, buy(scenes.plan, buyer => findPlan(buyer, offers.followers, results.hit)?.id)],
    [41, recharge(68)],
    [40, buy(scenes.planForm, buyer => findIssue(buyer)?.id)],
    [22, buy(scenes.vip, () => '401', couponId)],
    [21, unlockPlan],
    [13, buy(scenes.ai, () => '201')],
    [12, buy(scenes.ai, findPick)],
    [5, buy(scenes.subscription, findSubscription)],
  ];
  const today = dayOf(world.now());
  for (const [i, [daysAgo, step]] of steps.entries()) {
    const next = steps[i + 1]?.[0] ?? 0;
    for (let day = today - daysAgo; day < today - next; day++) {
      const now = startOf(day) + 14 * hour;
      shopOf(world).refund(me, now);
      if (step({ world, me, now })) break;
    }
  }
}
