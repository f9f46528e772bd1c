import { randomUUID } from 'node:crypto';

export class Account {
  readonly id: string;
  readonly phone: string;
  name: string;
  avatar: string;
  /** The ids of the followed matches by sport, newest first. */
  readonly followed = new Map<number, readonly number[]>();

  constructor(count: number, phone: string) {
    this.id = String(100_000 + count);
    this.phone = phone;
    this.name = `球迷${phone.slice(-4)}`;
    this.avatar = `/pictures/avatar/${count}.svg`;
  }
}

/** The accounts of this run; they are forgotten when it ends. */
export class Accounts {
  readonly #byPhone = new Map<string, Account>();
  readonly #byToken = new Map<string, Account>();

  /** Logs a phone in, with a new account if it has none, and gives the login record that the app keeps. */
  logIn(phone: string) {
    const known = this.#byPhone.get(phone);
    const account = known ?? new Account(this.#byPhone.size + 1, phone);
    const token = randomUUID();
    this.#byPhone.set(phone, account);
    this.#byToken.set(token, account);
    return { userId: account.id, phone, token, accessCode: randomUUID(), type: 1, first: !known };
  }

  find(token: string | undefined) {
    return token ? this.#byToken.get(token) : undefined;
  }
}
