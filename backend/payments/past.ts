import type { Account } from '../account/Accounts.ts';
import { findModel } from '../ai/models.ts';
import { pickId } from '../ai/picks.ts';
import { hasArticles } from '../experts/articles.ts';
import { results } from '../plans/Forecast.ts';
import { soccer } from '../plans/matches.ts';
import { offers, openForMember, termsOf } from '../plans/terms.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import { scenes } from './Shop.ts';

/** How long somebody waits for what they want to buy, in days. */
const patience = 7;

/** Lets an account buy of everything over two months: each step comes after the one before. */
export function livePast(me: Account, world: World, coupon: number) {
  const { experts, plans, planForms, shop } = world;
  const today = dayOf(world.now());
  for (const expert of experts.all.slice(0, 12)) me.people.add(expert.userId).add(expert.expertId);

  /** Goes shopping on the first afternoon since so many days ago that has what is wanted. */
  function on<T>(daysAgo: number, find: (time: number) => T | undefined, act: (found: T, time: number) => void) {
    for (let day = today - daysAgo; day < today - daysAgo + patience; day++) {
      const time = startOf(day) + 14 * hour;
      const found = find(time);
      if (found === undefined) continue;
      shop.refund(me, time);
      return act(found, time);
    }
  }
  const buy = (scene: number, couponId?: number) => (goods: string | number, now: number) => {
    shop.buy({ world, me, now }, scene, String(goods), { couponId });
  };
  const recharge = (coins: number, time: number) => shop.recharge(me, shop.number(time), time, coins);
  const plan = (activityId: number, result: number) => (time: number) =>
    plans
      .current(soccer, time)
      .find(
        plan =>
          plan.begin > time &&
          termsOf(plan).activityId === activityId &&
          plan.ending.result === result &&
          plan.expert.price < 30 &&
          me.people.has(plan.expert.userId) === (activityId === offers.followers),
      );
  const always =
    <T>(found: T) =>
    () =>
      found;

  on(60, always(350), recharge);
  on(59, always('404'), buy(scenes.vip));
  const [author] = experts.all.filter(hasArticles).sort((a, b) => a.price - b.price);
  on(58, always(`${author!.expertId}-1`), buy(scenes.subscription));
  on(57, time => plan(offers.firstPurchase, results.miss)(time)?.id, buy(scenes.plan));
  on(49, always('501'), buy(scenes.intelligence));
  on(48, time => plan(offers.followers, results.hit)(time)?.id, buy(scenes.plan));
  on(40, always(68), recharge);
  const form = (time: number) =>
    planForms.experts
      .flatMap(expert => planForms.of(expert, time, 1))
      .find(issue => issue.isOnSale(time) && issue.price < 30 && issue.stages(time + 100 * 24 * hour).length === 3);
  on(39, time => form(time)?.id, buy(scenes.planForm));
  on(21, always('401'), buy(scenes.vip, coupon));
  on(20, plan(offers.members, results.hit), (found, now) => openForMember(found, { world, me, now }));
  on(12, always('201'), buy(scenes.ai));
  const model = findModel(1)!;
  const match = (time: number) =>
    plans
      .matches(soccer, dayOf(time))
      .find(({ fixture }) => fixture.kickOff > time && fixture.league.level === 'first');
  on(
    11,
    time => {
      const found = match(time);
      return found && `${model.pick!.id}-${pickId(model, found.fixture.id)}`;
    },
    buy(scenes.ai),
  );
}
