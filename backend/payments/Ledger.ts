import type { Account } from '../account/Accounts.ts';
import { kept } from '../world/kept.ts';

/** Coins that come or go. */
interface Movement {
  /** The number of the order behind it. */
  id: string;
  time: number;
  /** Below zero when they are spent. */
  coins: number;
  /** What it was, such as "开通会员". */
  memo: string;
  /** What they were paid with. */
  way: string;
  note?: string | undefined;
}

export interface CoinRecord extends Movement {
  /** The balance from then on. */
  after: number;
}

/** An amount without the noise of fractions. */
export const roundCoins = (coins: number) => Math.round(coins * 100) / 100;

/** All coins of an account. They change in no other way, so the balance is the sum of the records. */
export class Ledger {
  readonly #records = new Map<string, CoinRecord>();
  #cents = 0;

  get balance() {
    return this.#cents / 100;
  }

  /** The latest first. */
  get records() {
    return [...this.#records.values()].reverse();
  }

  find(id: string) {
    return this.#records.get(id);
  }

  /** Fails, and changes nothing, when the order is booked already or the coins don't suffice. */
  book(movement: Movement) {
    const cents = this.#cents + Math.round(movement.coins * 100);
    if (this.#records.has(movement.id)) throw new Error(`order ${movement.id} is booked already`);
    if (cents < 0) throw new Error(`order ${movement.id} takes more than there is`);
    this.#cents = cents;
    this.#records.set(movement.id, { ...movement, after: this.balance });
  }
}

export const coinsOf = kept((_: Account) => new Ledger());
