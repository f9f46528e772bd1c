import type { ZqTextLiveEntity } from './ZqTextLiveEntity';

/** Puts new lines on top of the known ones, newest first. The last of them and all above it give way to them. */
export function mergeTextLive(known: readonly ZqTextLiveEntity[], lines: readonly ZqTextLiveEntity[]) {
  const last = lines.at(-1);
  const met = known.findIndex(
    ({ processTime, content }) => processTime === last?.processTime && content === last?.content,
  );
  return [...keepKnown(known, lines), ...known.slice(met + 1)];
}

/** A line that comes again stays the same object, and so does its view. */
export const keepKnown = (known: readonly ZqTextLiveEntity[], lines: readonly ZqTextLiveEntity[]) =>
  lines.map(line => known.find(({ id, content }) => id === line.id && content === line.content) ?? line);
