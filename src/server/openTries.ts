import { rowsOf } from '../core/readRows';
import { integer, listOf, record, text } from '../core/record';
import { stored } from '../platform/stored';

/** Something that was sent, and of which nobody knows whether it has been done. */
class OpenTry extends record({
  /** Who has sent what. */
  id: text,
  time: integer,
  /** The ids of the rows that were there before. */
  known: listOf(text),
}) {}

const device = stored({ openTries: rowsOf(OpenTry) });

/** Whoever does the same after so long means it anew. */
const week = 7 * 24 * 3_600_000;

const recent = () => (device.openTries ?? []).filter(({ time }) => Date.now() - time! < week);

/** The device remembers them: the app may end before a reply comes. */
export const openTries = {
  /** What was there before; nothing for what is not open. */
  find: (id: string) => recent().find(open => open.id === id)?.known,

  /** Remembers what was there before a try, or forgets the try. */
  set(id: string, known: string[] | null) {
    const others = recent().filter(open => open.id !== id);
    device.openTries = known ? [...others, new OpenTry({ id, time: Date.now(), known })] : others;
  },
};
