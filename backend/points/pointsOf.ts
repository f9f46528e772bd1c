import type { Buyer } from '../payments/Shop.ts';

/** The points of a user. Those that their guesses have brought are there as soon as the matches are settled. */
export function pointsOf({ me, now }: Pick<Buyer, 'me' | 'now'>) {
  const settled = [...me.guesses.values()]
    .map(({ match, picks }) => ({ id: `guess ${match.id}`, time: match.settledAt, coins: match.reward(picks) }))
    .filter(({ id, time, coins }) => coins > 0 && time <= now && !me.points.find(id))
    .sort((one, other) => one.time - other.time);
  for (const hit of settled) me.points.book({ ...hit, memo: '预测King猜中', way: '预测King' });
  return me.points;
}
