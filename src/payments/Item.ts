import type { Failure } from '../core/Failure';
import type { PayScene } from './PayScene';
import type { UsableCouponEntity } from './UsableCouponEntity';

/** True for what was bought, false for what was not; null when nobody knows yet. */
export type Bought = boolean | null;

/** How an item stands for the user at this moment. */
export interface Offer {
  /** In coins, before any coupon; null when it is not for sale. */
  price: number | null;
  /** Tells the user why it is not for sale. */
  whyClosed?: string;
  /** Whether it is open to the user for good, so that nobody pays for it again. */
  owned?: boolean;
  /** Until when it is open, if it is sold for a time. */
  endTime?: string | null;
}

/** What a seller tells of something that users buy. */
export interface Item {
  scene: PayScene;
  /** What an order in money names it by. */
  id: string;
  /** Whose coupons serve, too: the id of an expert. */
  couponsOf?: string;
  /** What packages of different length open alike. By default each item is a thing of its own. */
  opens?: string;
  /** Whether the user sees that it is open for some time, and prolongs that. */
  renews?: boolean | undefined;
  /** What buying it is called. The texts for the user put 成功 or 失败 after it. */
  verb: string;
  /** Whether users who close the pay sheet are told that they have not bought. */
  tellsClosing?: boolean;
  /** The event that reports how it went, with _qrzf or _qxzf after it. */
  eventId: string;
  /** Asks the server how it stands. Let it reload what the page shows: then that is up to date after every purchase. */
  getOffer(): Promise<Offer | Failure>;
  /** Places the order that takes the coins. The serial number is the same when it may be a repetition. */
  order(coupon: UsableCouponEntity | null, price: number, serial: string): Promise<true | Failure>;
}
