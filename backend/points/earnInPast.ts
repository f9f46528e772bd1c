import type { Account } from '../account/Accounts.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import { exchange, goodsRows } from './goods.ts';
import { claim, taskRows } from './tasks.ts';

/** Lets somebody have earned points for some weeks, and have spent some long ago. One day without a sign-in ends the streak. */
export function earnInPast(me: Account, world: World) {
  const today = dayOf(world.now());
  for (let day = today - 40; day < today; day++) {
    if (day === today - 4) continue;
    const buyer = { me, world, now: startOf(day) + 22 * hour };
    for (const { type, status } of taskRows(buyer)) if (status === 1) claim(type, buyer);
    const [cheapest] = goodsRows(buyer);
    if (day === today - 35 && cheapest!.isTake) exchange(cheapest!.id, buyer);
  }
}
