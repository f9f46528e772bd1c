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

/** Refuses a call about something that doesn't exist, which the app tells in the place of its page. */
export function refuseMissing(text: string): never {
  throw new Refusal(404, text, text);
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

  /** The logged-in user; nothing for guests. An expired login is refused: its owner would take a guest's view for theirs. */
  get user() {
    return this.headers.authorization ? this.me : undefined;
  }

  /** The logged-in user; without one the call is refused. */
  get me(): Account {
    const account = this.world.accounts.find(this.headers.authorization);
    if (!account) throw new Refusal(401, '登录已过期');
    return account;
  }
}

/** The parameters of a call. Reading one that is missing or of another type refuses the call. */
export class Params {
  readonly #value: unknown;

  constructor(value: unknown) {
    this.#value = value;
  }

  text = (key: string) => this.#read(key, isText);
  textOrNull = (key: string) => this.#read(key, orNull(isText)) ?? null;
  integer = (key: string) => this.#read(key, isInteger);
  integerOrNull = (key: string) => this.#read(key, orNull(isInteger)) ?? null;
  /** A number with or without a fraction. */
  real = (key: string) => this.#read(key, isReal);
  truth = (key: string) => this.#read(key, isTruth);
  texts = (key: string) => this.#read(key, listOf(isText));
  integers = (key: string) => this.#read(key, listOf(isInteger));
  files = (key: string) =>
    this.#read(
      key,
      listOf(item => item instanceof File),
    );
  list = (key: string) => this.#read(key, listOf(isAnything)).map(item => new Params(item));
  /** The parameters in a nested object. */
  object = (key: string) => new Params(this.#read(key, isObject));
  /** A whole number that may come as its digits. Without a key it stands alone, in place of the parameters. */
  digits = (key?: string) => Number(key === undefined ? check(this.#value, isDigits, 'id') : this.#read(key, isDigits));

  digitsOrNull = (key: string) => (this.#read(key, orNull(isDigits)) == null ? null : this.digits(key));

  #read<T>(key: string, fits: Check<T>) {
    return check((this.#value as Record<string, unknown> | null | undefined)?.[key], fits, key);
  }
}

type Check<T> = (value: unknown) => value is T;

function check<T>(value: unknown, fits: Check<T>, name: string): T {
  if (fits(value)) return value;
  throw new Refusal(400, `参数错误：${name}`);
}

const isText = (value: unknown) => typeof value === 'string';
const isTruth = (value: unknown) => typeof value === 'boolean';
const isInteger = (value: unknown): value is number => Number.isSafeInteger(value);
const isReal = (value: unknown): value is number => Number.isFinite(value);
const isDigits = (value: unknown): value is number | string =>
  isInteger(value) || (isText(value) && /^\d{1,15}$/.test(value));
const isObject = (value: unknown): value is object => value instanceof Object && !Array.isArray(value);
const isAnything = (_: unknown): _ is unknown => true;
const orNull =
  <T>(fits: Check<T>): Check<T | null | undefined> =>
  value =>
    value == null || fits(value);
const listOf =
  <T>(fits: Check<T>): Check<T[]> =>
  value =>
    Array.isArray(value) && value.every(fits);

/** Gives the data of a reply. */
export type Answer = (params: Params, call: Call) => unknown;

/** The answers of one subject, by API path. */
export type Answers = Record<string, Answer>;
