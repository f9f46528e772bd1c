import type { Account } from '../account/Accounts.ts';
import { Refusal } from '../world/Call.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import { type Deal, shopOf } from './Shop.ts';

/** An order in money. */
interface Bill {
  id: string;
  account: Account;
  yuan: number;
  coins: number;
  /** What the coins are for. */
  deal?: Deal;
  isPaid?: boolean;
}

/** How the pay service ends a payment: what it tells the app, and whether the money has moved. */
export interface Outcome {
  status: string;
  isPaid: boolean;
}

const success: Outcome = { status: '9000', isPaid: true };

/** Takes money, and plays the pay service that moves it. */
export class Cashier {
  readonly #bills = new Map<string, Bill>();
  readonly #world: World;
  /** How the next payment ends, if it is to end in another way. */
  next: Outcome | undefined;

  constructor(world: World) {
    this.#world = world;
  }

  /** Writes a bill. Its certificate is what the phone's pay service takes. */
  write(bill: Omit<Bill, 'id'>, now: number) {
    const id = shopOf(this.#world).number(now);
    this.#bills.set(id, { ...bill, id });
    const subject = bill.deal?.item.memo ?? '球币充值';
    const payCertificate = new URLSearchParams({ order: id, amount: bill.yuan.toFixed(2), subject }).toString();
    return { id, createStatus: 1, payCertificate };
  }

  /** Pays the bill of a certificate, and tells the status that the app gets. */
  pay(certificate: string) {
    const bill = this.#bills.get(new URLSearchParams(certificate).get('order') ?? '');
    if (!bill) return '4000';
    const { status, isPaid } = this.next ?? success;
    this.next = undefined;
    if (isPaid) this.#settle(bill);
    return status;
  }

  /** Money that comes twice counts once. What can't be bought any more leaves its coins to the payer. */
  #settle(bill: Bill) {
    if (bill.isPaid) return;
    bill.isPaid = true;
    const { account, deal, coins, id } = bill;
    const now = this.#world.now();
    shopOf(this.#world).recharge(account, id, now, coins);
    if (!deal) return;
    try {
      shopOf(this.#world).complete({ world: this.#world, now, me: account }, deal);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
    }
  }
}

export const cashierOf = kept((world: World) => new Cashier(world));
