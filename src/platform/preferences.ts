import { action, observable } from 'mobx';
import { log } from '../core/log';

type Value = string | boolean | number | readonly string[];

const prefix = 'morvane.';

/**
 * The device's store of small values. It reads everything once when it opens and answers at once from then on;
 * whoever reads a value follows its changes. Declare yours with `stored`.
 */
class Preferences {
  readonly #values = observable.map<string, unknown>({}, { deep: false });
  /** Without one, what is set lasts as long as the process. */
  #storage: Storage | null = null;

  @action open(storage: Storage | null) {
    this.#storage = storage;
    this.#values.clear();
    for (const name of Object.keys(storage ?? {})) {
      if (!name.startsWith(prefix)) continue;
      try {
        this.#values.set(name.slice(prefix.length), JSON.parse(storage![name]));
      } catch (error) {
        log('unreadable in the store', name, (error as Error).name);
      }
    }
  }

  get(key: string) {
    return this.#values.get(key);
  }

  /** Null removes the value. */
  @action set(key: string, value: Value | null) {
    if (value === null) this.#values.delete(key);
    else this.#values.set(key, value);
    // A full or forbidden storage costs the next start a value, never this run.
    try {
      if (value === null) this.#storage?.removeItem(prefix + key);
      else this.#storage?.setItem(prefix + key, JSON.stringify(value));
    } catch (error) {
      log('the store takes nothing', key, error);
    }
  }
}

export const preferences = new Preferences();
