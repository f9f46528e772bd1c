/** Gives an object what it lacks. */
export function give<T extends object>(object: T, parts: Record<string, unknown> & ThisType<T>) {
  for (const [name, value] of Object.entries(parts)) {
    if (!(name in object)) Object.defineProperty(object, name, { value, configurable: true, writable: true });
  }
}
