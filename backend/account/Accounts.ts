import { randomUUID } from 'node:crypto';
import type { Guess } from '../contest/Guess.ts';
import type { Application } from '../experts/applications.ts';
import type { Feedback } from '../help/feedback.ts';
import type { Collected } from '../news/collection.ts';
import type { Coupon } from '../payments/Coupon.ts';
import { Ledger } from '../payments/Ledger.ts';
import { Orders } from '../payments/Orders.ts';
import { FollowedIds } from './FollowedIds.ts';

export class Account {
  readonly id: string;
  readonly phone: string;
  name: string;
  avatar: string;
  /** When the user last changed them; null for never. */
  nameChangedAt: number | null = null;
  avatarChangedAt: number | null = null;
  /** The verified name, and the number of the id card without its middle. */
  identity: { name: string; card: string } | null = null;
  readonly ledger = new Ledger();
  readonly points = new Ledger();
  readonly orders = new Orders();
  readonly coupons: Coupon[] = [];
  /** What the user has guessed in the contest, by match. */
  readonly guesses = new Map<number, Guess>();
  inviter: string | null = null;
  readonly feedback: Feedback[] = [];
  /** What the user has filed last to become an expert. */
  application: Application | null = null;
  /** The ids of the followed matches by sport, newest first. */
  readonly followed = new Map<number, readonly number[]>();
  readonly leagues = new FollowedIds();
  readonly teams = new FollowedIds();
  /** The ids of the leagues that the user has chosen for the tabs of the data centre, by sport. */
  readonly leagueChannels = new Map<number, readonly number[]>();
  /** The ids of the followed people. */
  readonly people = new Set<string>();
  /** What the user has kept of the news and posts, by their ids; and which of them they like and have read. */
  readonly collected = new Map<number, Collected>();
  readonly likes = new Set<number>();
  readonly read = new Set<number>();
  readonly commentLikes = new Set<number>();
  /** The ids of the messages that the user has read, of either kind. */
  readonly readLetters = new Set<number>();
  readonly readInteractions = new Set<number>();
  /** The keys of the news channels that the user has chosen, in their order. */
  channels: readonly string[] | null = null;

  constructor(count: number, phone: string) {
    this.id = String(100_000 + count);
    this.phone = phone;
    this.name = `球迷${phone.slice(-4)}`;
    this.avatar = `/pictures/avatar/${count}.svg`;
  }

  /** Whether it belongs to somebody who has long been here, and has bought of everything. */
  get hasPast() {
    return this.phone.endsWith('88');
  }
}

/** The accounts of this run; they are forgotten when it ends. */
export class Accounts {
  #count = 0;
  readonly #byPhone = new Map<string, Account>();
  readonly #byToken = new Map<string, Account>();
  readonly #byAccessCode = new Map<string, Account>();
  readonly #verified = new Map<string, string>();
  readonly #welcome: (account: Account) => void;

  /** `welcome` gives a new account what it begins with. */
  constructor(welcome: (account: Account) => void) {
    this.#welcome = welcome;
  }

  /** Logs a phone in, with a new account if it has none, and gives the login record that the app keeps. */
  logIn(phone: string) {
    const known = this.#byPhone.get(phone);
    const account = known ?? new Account(++this.#count, phone);
    const accessCode = randomUUID();
    this.#byPhone.set(phone, account);
    this.#byAccessCode.set(accessCode, account);
    if (!known) this.#welcome(account);
    return this.#record(account, accessCode, !known);
  }

  /** Gives a login whose token has expired a new one; nothing when the access code is not that of the phone. */
  renew(phone: string, accessCode: string) {
    const account = this.#byAccessCode.get(accessCode);
    return account?.phone === phone ? this.#record(account, accessCode, false) : undefined;
  }

  /** Lets every token expire. */
  expire() {
    this.#byToken.clear();
  }

  find(token: string | undefined) {
    return token ? this.#byToken.get(token) : undefined;
  }

  /** Whether somebody bears the name or has the id. */
  has(nameOrId: string) {
    return [...this.#byPhone.values()].some(({ name, id }) => name === nameOrId || id === nameOrId);
  }

  withId(id: string) {
    return [...this.#byPhone.values()].find(account => account.id === id);
  }

  count(fits: (account: Account) => boolean) {
    return [...this.#byPhone.values()].filter(fits).length;
  }

  /** Ends an account: its phone starts anew, and what it has written belongs to nobody. */
  cancel(account: Account) {
    Object.assign(account, { name: '已注销用户', avatar: '', identity: null });
    for (const known of [this.#byPhone, this.#byToken, this.#byAccessCode]) {
      for (const [key, owner] of known) if (owner === account) known.delete(key);
    }
  }

  /** Plays the carrier: gives a token for the number of the phone that asks. */
  verify(phone: string) {
    const token = randomUUID();
    this.#verified.set(token, phone);
    return token;
  }

  /** The number that the carrier has given the token for. A token serves once. */
  takeVerified(token: string) {
    const phone = this.#verified.get(token);
    this.#verified.delete(token);
    return phone;
  }

  #record(account: Account, accessCode: string, first: boolean) {
    const token = randomUUID();
    this.#byToken.set(token, account);
    return { userId: account.id, phone: account.phone, token, accessCode, type: 1, first };
  }
}
