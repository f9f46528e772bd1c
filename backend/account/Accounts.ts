import { randomUUID } from 'node:crypto';
import { FollowedIds } from './FollowedIds.ts';

/** Who somebody is, and whom and what they follow. What other rooms know of them, those keep. */
export class Account {
  readonly id: string;
  readonly phone: string;
  /** Whether it belongs to somebody who has long been here, and has bought of everything. */
  readonly hasPast: boolean;
  name: string;
  avatar: string;
  /** When the user last changed them; null for never. */
  nameChangedAt: number | null = null;
  avatarChangedAt: number | null = null;
  /** The verified name, and the number of the id card without its middle. */
  identity: { name: string; card: string } | null = null;
  inviter: string | null = null;
  /** The ids of the followed matches by sport, newest first. */
  readonly followed = new Map<number, readonly number[]>();
  readonly leagues = new FollowedIds();
  readonly teams = new FollowedIds();
  /** The ids of the followed people. */
  readonly people = new Set<string>();

  constructor(count: number, phone: string, hasPast: boolean) {
    this.id = String(100_000 + count);
    this.phone = phone;
    this.hasPast = hasPast;
    this.name = `球迷${phone.slice(-4)}`;
    this.avatar = `/pictures/avatar/${count}.svg`;
  }
}

/** The accounts of this run; they are forgotten when it ends. */
export class Accounts {
  #count = 0;
  readonly #byPhone = new Map<string, Account>();
  readonly #byToken = new Map<string, Account>();
  readonly #byAccessCode = new Map<string, Account>();
  readonly #verified = new Map<string, string>();
  /** The phones whose accounts have been cancelled, and with them their past. */
  readonly #cancelled = new Set<string>();
  readonly #welcome: (account: Account) => void;

  /** `welcome` gives a new account what it begins with. */
  constructor(welcome: (account: Account) => void) {
    this.#welcome = welcome;
  }

  /** Logs a phone in, with a new account if it has none, and gives the login record that the app keeps. */
  logIn(phone: string) {
    const known = this.#byPhone.get(phone);
    const hasPast = phone.endsWith('88') && !this.#cancelled.has(phone);
    const account = known ?? new Account(++this.#count, phone, hasPast);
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
    this.#cancelled.add(account.phone);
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
