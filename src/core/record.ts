import type { Marked } from './markRows';

type Json = Record<string, unknown>;

/** Takes over a JSON value that is present; throws when it has another type than the field `key`. */
export type Reader<T> = (value: unknown, key: string) => T;

/** What a field holds: a plain value, or a record given by its class. */
export type Type<T> = Reader<T> | (new (json: unknown) => T);

export type Shape = Record<string, Type<unknown>>;

/** The fields of a record; each is null when the JSON object lacks it. */
export type Fields<S extends Shape> = { -readonly [K in keyof S]: (S[K] extends Type<infer T> ? T : never) | null };

interface Base extends Marked {
  /** The declared fields in their order, under the server's names. */
  toJson(): Json;
}

interface RecordClass<S extends Shape> {
  new (json?: unknown): Fields<S> & Base;
  fromJson<T>(this: new (json: unknown) => T, json: unknown): T;
}

/** Names the type and not the value: errors end in the log, and the value could be a token. */
const fail = (value: unknown, key: string, expected: string): never => {
  throw new TypeError(`${key}: ${typeof value} is not ${expected}`);
};

export const text: Reader<string> = (value, key) => (typeof value === 'string' ? value : fail(value, key, 'a text'));
export const integer: Reader<number> = (value, key) =>
  Number.isInteger(value) ? (value as number) : fail(value, key, 'an integer');
export const real: Reader<number> = (value, key) => (typeof value === 'number' ? value : fail(value, key, 'a number'));
export const truth: Reader<boolean> = (value, key) =>
  typeof value === 'boolean' ? value : fail(value, key, 'a truth value');
const list: Reader<unknown[]> = (value, key) => (Array.isArray(value) ? value : fail(value, key, 'a list'));
export const object: Reader<Json> = (value, key) =>
  value instanceof Object && !Array.isArray(value) ? (value as Json) : fail(value, key, 'an object');

export function listOf<T>(type: Type<T>): Reader<T[]> {
  const read = readerOf(type);
  return (value, key) => list(value, key).map(item => read(item, key));
}

/** Null where there may be none. Notifications send an empty text for that, which only counts where any text would do. */
export const optional = <T>(type: Type<T>): Reader<T | null> => {
  const read = readerOf(type);
  return (value, key) => {
    if (value == null) return null;
    try {
      return read(value, key);
    } catch (error) {
      if (value === '') return null;
      throw error;
    }
  };
};

/** What the server calls the fields that have another name here. */
const serverKeys = new WeakMap<object, string>();

/** A field that the server calls otherwise: `days: named('offsetDay', text)`. */
export function named<T>(key: string, type: Type<T>): Reader<T> {
  const read = readerOf(type);
  const reader = (value: unknown) => read(value, key);
  serverKeys.set(reader, key);
  return reader;
}

/**
 * The base class of a record with these fields:
 * `class LoginAuth extends record({ userId: text, type: integer }) {}`
 */
export function record<S extends Shape>(shape: S): RecordClass<S> {
  const keys = Object.entries(shape).map(([name, type]) => serverKeys.get(type) ?? name);
  const readers = Object.values(shape).map(readerOf);

  class Fields {
    static fromJson<T>(this: new (json: unknown) => T, json: unknown) {
      return new this(json);
    }

    constructor(json: unknown = {}) {
      // A copy in one piece keeps the engine's fast object layout; filling an object key by key is ten times slower.
      const fields: Json = Object.setPrototypeOf({ ...object(json, 'record') }, new.target.prototype);
      for (let i = 0; i < keys.length; i++) {
        const key = keys[i]!;
        const value = fields[key];
        if (value == null) continue;
        const read = readers[i]!(value, key);
        if (read !== value) fields[key] = read;
      }
      for (const name of membersOf(new.target.prototype, keys)) if (Object.hasOwn(fields, name)) delete fields[name];
      // biome-ignore lint/correctness/noConstructorReturn: the copy is the record
      return fields as unknown as Fields;
    }

    toJson(this: Json) {
      return Object.fromEntries(keys.map(key => [key, toJson(this[key])]));
    }
  }
  // A field that the JSON object lacks is read here.
  Object.assign(Fields.prototype, Object.fromEntries(keys.map(key => [key, null])));
  // A record keeps the server's keys: the app's own names lead there.
  for (const [name, type] of Object.entries(shape)) {
    const key = serverKeys.get(type);
    if (!key) continue;
    Object.defineProperty(Fields.prototype, name, {
      get(this: Json) {
        return this[key];
      },
      set(this: Json, value) {
        this[key] = value;
      },
    });
  }
  return Fields as unknown as RecordClass<S>;
}

const members = new WeakMap<object, readonly string[]>();

/** The getters and methods of a record's class: a field of the server that nobody has declared must not hide them. */
function membersOf(prototype: object, declared: readonly string[]) {
  let names = members.get(prototype);
  if (!names) {
    const all = new Set<string>();
    for (let level = prototype; level !== Object.prototype; level = Object.getPrototypeOf(level)) {
      for (const name of Object.getOwnPropertyNames(level)) all.add(name);
    }
    names = [...all].filter(name => !declared.includes(name));
    members.set(prototype, names);
  }
  return names;
}

const isRecord = (value: unknown): value is Base => value instanceof Object && 'toJson' in value;

export const readerOf = <T>(type: Type<T>): Reader<T> =>
  isRecord(type.prototype) ? json => new (type as new (json: unknown) => T)(json) : (type as Reader<T>);

export const toJson = (value: unknown): unknown =>
  Array.isArray(value) ? value.map(toJson) : isRecord(value) ? value.toJson() : value;
