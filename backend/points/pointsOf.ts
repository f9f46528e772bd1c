import type { Account } from '../account/Accounts.ts';
import { guessesOf } from '../contest/Guess.ts';
import { Ledger } from '../payments/Ledger.ts';
import type { Buyer } from '../payments/Shop.ts';
import { kept } from '../world/kept.ts';

const ledgerOf = kept((_: Account) => new Ledger());

/** The points of a user. Those that their guesses have brought are there as soon as the matches are settled. */
export function pointsOf({ me, now }: Pick<Buyer, 'me' | 'now'>) {
  const ledger = ledgerOf(me);
  const settled = [...guessesOf(me).values()]
    .map(({ match, picks }) => ({ id: `guess ${match.id}`, time: match.settledAt, coins: match.reward(picks) }))
    .filter(({ id, time, coins }) => coins > 0 && time <= now && !ledger.find(id))
    .sort((one, other) => one.time - other.time);
  for (const hit of settled) ledger.book({ ...hit, memo: '预测King猜中', way: '预测King' });
  return ledger;
}
