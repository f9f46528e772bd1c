import { rowsOf } from '../core/readRows';
import { integer, real, record, text, truth } from '../core/record';
import { stored } from '../platform/stored';
import { roundCoins } from './coins';

/** An order of which nobody has told how it ended, and which may still be carried out. */
export class UnsettledOrder extends record({
  /** Who has ordered what. */
  id: text,
  time: integer,
  /** How the item stood before. */
  owned: truth,
  endTime: text,
  /** The package, where several open the same. */
  goods: text,
  /** The same for an order that is sent again, so that the server can tell. */
  serial: text,
  /** What is paid in money, in yuan. */
  money: real,
  /** The user's coins before, as long as they tell whether that money has come. */
  gold: real,
}) {
  /** Whether the money has come, and has bought nothing but as many coins. */
  hasBecomeCoins(gold: number | null | undefined) {
    if (!this.money || this.gold === null || gold == null) return false;
    return roundCoins(gold - this.gold) === this.money;
  }
}

const device = stored({ unsettledOrders: rowsOf(UnsettledOrder) });

/** By then it has been carried out, or never will be. */
const settledAfter = 24 * 3_600_000;

const waiting = () => (device.unsettledOrders ?? []).filter(({ time }) => Date.now() - time! < settledAfter);

/** The device remembers these orders: a phone may end the app while its pay service is open. */
export const unsettled = {
  find: (id: string) => waiting().find(order => order.id === id),

  /** Remembers what is out under an id, or forgets it. */
  set(id: string, order: UnsettledOrder | undefined) {
    const others = waiting().filter(order => order.id !== id);
    device.unsettledOrders = order ? [...others, order] : others;
  },

  /** Other money is on its way: coins that come may be for that. */
  loseTrackOfCoins() {
    device.unsettledOrders = waiting().map(order => new UnsettledOrder({ ...order, gold: null }));
  },
};
