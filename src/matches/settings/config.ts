import { action, observable } from 'mobx';
import { toInt } from '../../core/text';

export type Setting = number | readonly number[];

/**
 * A setting: its type id, which names it in the store and on the server, and its default. That of a list stands there at
 * once, since it tells how to read the setting; a number may become known later.
 */
type Field = readonly [id: number, initial: Setting | (() => number)];

/** Type ids whose value is a list, as their defaults tell. */
const lists = new Set<number>();

/** Given by the settings service, which knows the odds companies. */
export const oddsCompany = { initial: () => 1 };

/** Turns the texts of settings into their values. One bad text fails the whole, whomever it belongs to. */
export function convertJson(texts: ReadonlyMap<number, string>) {
  const number = (text: string, id: number) => {
    const value = toInt(text);
    if (value === null) throw new TypeError(`setting ${id}: "${text}" is no whole number`);
    return value;
  };
  const value = (text: string, id: number): Setting =>
    lists.has(id) ? (text ? text.split(',').map(piece => number(piece, id)) : []) : number(text, id);
  return new Map(Array.from(texts, ([id, text]) => [id, value(text, id)] as const));
}

export const settingText = (value: Setting) => String(value);

interface Config {
  get(id: number): Setting;
  set(id: number, value: Setting): void;
  /** The type ids and their texts, in the order of the fields. */
  toJson(): [id: number, text: string][];
  /** The same as the JSON text that the store keeps. */
  toStringJson(): string;
}

type Widened<F extends Field> = F[1] extends readonly number[] ? readonly number[] : number;

interface ConfigClass<S extends Record<string, Field>> {
  new (texts?: ReadonlyMap<number, string>): { [K in keyof S]: Widened<S[K]> } & Config;
  fromJson<T>(this: new (texts: ReadonlyMap<number, string>) => T, texts: ReadonlyMap<number, string>): T;
}

/**
 * The base class of a settings record: `class PushConfig extends config({ newsPush: [1, 1] }) {}`.
 * Views that read a setting follow its changes.
 */
export function config<S extends Record<string, Field>>(fields: S): ConfigClass<S> {
  const initials = new Map(Object.values(fields));
  for (const [id, initial] of initials) if (Array.isArray(initial)) lists.add(id);

  class Fields {
    /** Those that have been set; the default counts for any other, even if it becomes known later. */
    readonly values = observable.map<number, Setting>({}, { deep: false });

    static fromJson<T>(this: new (texts: ReadonlyMap<number, string>) => T, texts: ReadonlyMap<number, string>) {
      return new this(texts);
    }

    constructor(texts: ReadonlyMap<number, string> = new Map()) {
      for (const [id, value] of convertJson(texts)) if (initials.has(id)) this.values.set(id, value);
    }

    get(id: number): Setting {
      const initial = initials.get(id)!;
      return this.values.get(id) ?? (typeof initial === 'function' ? initial() : initial);
    }

    @action set(id: number, value: Setting) {
      this.values.set(id, value);
    }

    toJson() {
      return Array.from(initials.keys(), id => [id, settingText(this.get(id))] as const);
    }

    /** Written by hand, since an object would put the ids in ascending order. */
    toStringJson() {
      return `{${this.toJson().map(([id, text]) => `"${id}":"${text}"`)}}`;
    }
  }
  for (const [name, [id]] of Object.entries(fields)) {
    Object.defineProperty(Fields.prototype, name, {
      get(this: Fields) {
        return this.get(id);
      },
      set(this: Fields, value: Setting) {
        this.set(id, value);
      },
    });
  }
  return Fields as unknown as ConfigClass<S>;
}
