import { rowsOf } from '../core/readRows';
import { integer, record, text, truth } from '../core/record';
import { stored } from '../platform/stored';

/** An order of which nobody has told how it ended. */
export class UnsettledOrder extends record({
  /** Who has ordered what. */
  id: text,
  time: integer,
  /** How the item stood before. */
  owned: truth,
  endTime: text,
  /** Whether it may still be carried out. */
  isOpen: truth,
}) {}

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
};
