import { randomUUID } from 'node:crypto';
import type { Accounts } from './Accounts.ts';

/** The users who come from a social app, each with the phone that they have bound. */
export class SocialAccounts {
  readonly #phones = new Map<string, string>();
  readonly #unbound = new Map<string, string>();
  readonly #accounts: Accounts;

  constructor(accounts: Accounts) {
    this.#accounts = accounts;
  }

  /** Logs in the user of a social app. Without a bound phone, the record has a number that begins with 2. */
  logIn(user: string) {
    const bound = this.#phones.get(user);
    if (bound) return this.#accounts.logIn(bound);
    const userId = randomUUID();
    this.#unbound.set(userId, user);
    const phone = `2${String(this.#unbound.size).padStart(10, '0')}`;
    return { userId, phone, token: '', accessCode: '', type: 1, first: true };
  }

  /** Whether the user has still to bind a phone. */
  isUnbound(userId: string) {
    return this.#unbound.has(userId);
  }

  /** Logs in with the phone, to which the social user belongs from now on. */
  bind(userId: string, phone: string) {
    this.#phones.set(this.#unbound.get(userId)!, phone);
    this.#unbound.delete(userId);
    return this.#accounts.logIn(phone);
  }
}
