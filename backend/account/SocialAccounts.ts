import { randomUUID } from 'node:crypto';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import type { Accounts } from './Accounts.ts';

/** Somebody as a social app knows them. */
export interface SocialUser {
  /** 1 is WeChat, 2 Weibo and 3 QQ. */
  type: number;
  openId: string;
}

/** A social user who belongs to the account of a phone. */
interface SocialLink extends SocialUser {
  id: number;
  phone: string;
  /** What they are called in the app; null when it doesn't tell. */
  name: string | null;
  time: number;
}

const isSame = (one: SocialUser, other: SocialUser) => one.type === other.type && one.openId === other.openId;

/** The users who come from a social app, each with the phone that they belong to. */
export class SocialAccounts {
  #links: readonly SocialLink[] = [];
  #count = 0;
  /** Those who have still to bind a phone, by the id that they have until then. */
  readonly #unbound = new Map<string, SocialUser>();
  readonly #accounts: Accounts;

  constructor(accounts: Accounts) {
    this.#accounts = accounts;
  }

  /** Logs in the user of a social app. Without a bound phone, the record has a number that begins with 2. */
  logIn(user: SocialUser) {
    const link = this.find(user);
    if (link) return this.#accounts.logIn(link.phone);
    const userId = randomUUID();
    this.#unbound.set(userId, user);
    const phone = `2${String(this.#unbound.size).padStart(10, '0')}`;
    return { userId, phone, token: '', accessCode: '', type: 1, first: true };
  }

  /** The user who has still to bind a phone. */
  findUnbound(userId: string) {
    return this.#unbound.get(userId);
  }

  find(user: SocialUser) {
    return this.#links.find(link => isSame(link, user));
  }

  /** The social users of a phone, the latest first. */
  of(phone: string) {
    return this.#links.filter(link => link.phone === phone);
  }

  link(link: Omit<SocialLink, 'id'>) {
    this.#links = [{ ...link, id: ++this.#count }, ...this.#links];
    for (const [userId, user] of this.#unbound) if (isSame(user, link)) this.#unbound.delete(userId);
  }

  /** Ends the links of a phone to one social app, or to all. */
  unlink(phone: string, type?: number) {
    this.#links = this.#links.filter(link => link.phone !== phone || (type !== undefined && link.type !== type));
  }
}

export const socialAccountsOf = kept(({ accounts }: World) => new SocialAccounts(accounts));
