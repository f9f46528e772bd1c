import { action, observable } from 'mobx';
import { log } from '../core/log';

type Value = string | boolean | number | readonly string[];

const prefix = 'morvane.';

/**
 * The device's store of small values. It reads everything once when it opens and answers at once from then on;
 * views that read a value follow its changes. A value of another kind than asked for counts as absent.
 */
export class Preferences {
  readonly #values = observable.map<string, Value>({}, { deep: false });

  /** Without a storage, what is set lasts as long as the process. */
  constructor(private readonly storage: Storage | null = null) {
    for (const name of Object.keys(storage ?? {})) {
      if (!name.startsWith(prefix)) continue;
      try {
        this.#values.set(name.slice(prefix.length), JSON.parse(storage!.getItem(name)!));
      } catch (error) {
        log('sp unreadable', name, (error as Error).name);
      }
    }
  }

  text(key: string) {
    const value = this.#values.get(key);
    return typeof value === 'string' ? value : null;
  }

  truth(key: string) {
    const value = this.#values.get(key);
    return typeof value === 'boolean' ? value : null;
  }

  integer(key: string) {
    const value = this.#values.get(key);
    return Number.isInteger(value) ? (value as number) : null;
  }

  texts(key: string): readonly string[] | null {
    const value = this.#values.get(key);
    return Array.isArray(value) && value.every(item => typeof item === 'string') ? value : null;
  }

  @action set(key: string, value: Value) {
    this.#values.set(key, value);
    this.#write(key, storage => storage.setItem(prefix + key, JSON.stringify(value)));
  }

  @action remove(key: string) {
    this.#values.delete(key);
    this.#write(key, storage => storage.removeItem(prefix + key));
  }

  /** A full or forbidden storage costs the next start a value, never this run. */
  #write(key: string, change: (storage: Storage) => void) {
    try {
      if (this.storage) change(this.storage);
    } catch (error) {
      log('sp write err', key, error);
    }
  }
}

/** Opens the store of the device, or one in memory where there is none. */
export async function openPreferences() {
  try {
    return new Preferences(globalThis.localStorage ?? null);
  } catch (error) {
    log('sp open err', error);
    return new Preferences();
  }
}
