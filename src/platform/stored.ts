import { log } from '../core/log';
import { type Fields, listOf, type Reader, readerOf, type Shape, type Type, text, toJson } from '../core/record';
import { preferences } from './preferences';

export const texts: Reader<readonly string[]> = listOf(text);

/** Kept as JSON text. */
export const json = <T>(type: Type<T>): Reader<T> => {
  const read = readerOf(type);
  return (value, key) => read(JSON.parse(text(value, key)), key);
};

/**
 * Small values that the device keeps under these names, declared like the fields of a record:
 * `const updates = stored({ apkPath: text, autoDownload: truth })`. A value that is missing or can't be read is null,
 * and null removes it. Views that read one follow its changes.
 */
export function stored<S extends Shape>(shape: S): Fields<S> {
  const values = {} as Fields<S>;
  for (const [key, type] of Object.entries(shape)) {
    const read = readerOf(type);
    // As long as the value stays the same, so does its record.
    let last: { kept: unknown; value: unknown } = { kept: undefined, value: null };
    Object.defineProperty(values, key, {
      get() {
        const kept = preferences.get(key);
        if (kept !== last.kept) last = { kept, value: kept == null ? null : orNull(key, () => read(kept, key)) };
        return last.value;
      },
      set: value => preferences.set(key, keptForm(value)),
    });
  }
  return values;
}

function orNull<T>(key: string, read: () => T) {
  try {
    return read();
  } catch (error) {
    // The message could quote a token.
    log('unreadable value', key, (error as Error).name);
    return null;
  }
}

const keptForm = (value: unknown): never =>
  (Array.isArray(value)
    ? value.map(keptForm)
    : value instanceof Object
      ? JSON.stringify(toJson(value))
      : value) as never;
