import type { Account } from '../account/Accounts.ts';
import { hour } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import type { Item, Scene } from './Shop.ts';

/** Something that an account has bought. */
export interface Order {
  id: string;
  time: number;
  scene: Scene;
  /** What it named to the seller. */
  goods: string;
  item: Item;
  /** What it has cost, and what a coupon has saved. */
  gold: number;
  saved: number;
  couponId: number | undefined;
  /** The sender's own number: the same order, sent again, has the same one. */
  serial: string | undefined;
  refunded?: boolean;
}

/** All that an account has bought. What is open to it follows from here. */
export class Orders {
  readonly #orders: Order[] = [];

  add(order: Order) {
    this.#orders.push(order);
  }

  /** The latest first. */
  of(scene: Scene) {
    return this.#orders.filter(order => order.scene === scene).reverse();
  }

  withSerial(serial: string | undefined) {
    return serial ? this.#orders.find(order => order.serial === serial) : undefined;
  }

  /** Those whose coins come back if what they have bought fails. */
  get refundable() {
    return this.#orders.filter(({ item, refunded, gold }) => item.failedAt && !refunded && gold > 0);
  }

  /** How long it is open; 0 when it never was. Each further package begins where the one before ends. */
  endOf(name: string) {
    return this.#orders
      .filter(({ item }) => item.name === name)
      .reduce((end, { time, item }) => Math.max(end, time) + (item.days ?? Number.POSITIVE_INFINITY) * 24 * hour, 0);
  }

  has(name: string, now: number) {
    return now < this.endOf(name);
  }
}

export const ordersOf = kept((_: Account) => new Orders());
