import type { Account } from '../account/Accounts.ts';
import type { World } from './World.ts';

/** Ends a call without success: its code, the message for the app, and the text that the app shows its user, if any. */
export class Refusal extends Error {
  readonly code: number;
  readonly text: string | undefined;

  constructor(code: number, message: string, text?: string) {
    super(message);
    this.code = code;
    this.text = text;
  }
}

/** Refuses a call with a text for the user. */
export function refuse(text: string): never {
  throw new Refusal(500, text, text);
}

/** Who calls, and the world that the answer is taken from. */
export class Call {
  readonly world: World;
  /** By lower-case name. */
  readonly headers: Readonly<Record<string, string | undefined>>;

  /** When the call came, the same for the whole answer. */
  readonly now: number;

  constructor(world: World, headers: Readonly<Record<string, string | undefined>>) {
    this.world = world;
    this.now = world.now();
    this.headers = headers;
  }

  /** The logged-in user, if there is one. */
  get user() {
    return this.world.accounts.find(this.headers.authorization);
  }

  /** The logged-in user; without one the call is refused. */
  get me(): Account {
    if (!this.user) throw new Refusal(401, '登录已过期');
    return this.user;
  }
}

/** The parameters of a call. Reading one that is missing or of another type refuses the call. */
export class Params {
  readonly #value: unknown;

  constructor(value: unknown) {
    this.#value = value;
  }

  text = (key: string) => this.#read(key, (value): value is string => typeof value === 'string');
  textOrNull = (key: string) =>
    this.#read(key, (value): value is string | null | undefined => value == null || typeof value === 'string') ?? null;
  integer = (key: string) => this.#read(key, (value): value is number => Number.isInteger(value));
  integers = (key: string) =>
    this.#read(key, (value): value is number[] => Array.isArray(value) && value.every(Number.isInteger));
  files = (key: string) =>
    this.#read(key, (value): value is File[] => Array.isArray(value) && value.every(item => item instanceof File));
  list = (key: string) =>
    this.#read(key, (value): value is unknown[] => Array.isArray(value)).map(item => new Params(item));

  #read<T>(key: string, fits: (value: unknown) => value is T): T {
    const value = (this.#value as Record<string, unknown> | null | undefined)?.[key];
    if (fits(value)) return value;
    throw new Refusal(400, `参数错误：${key}`);
  }
}

/** Gives the data of a reply. */
export type Answer = (params: Params, call: Call) => unknown;

/** The answers of one subject, by API path. */
export type Answers = Record<string, Answer>;
