import type { Marked } from '../core/markRows';
import { rowsOf } from '../core/readRows';
import { ask } from '../server/ask';

/** The call of the match lists that stand under one path; some take an id. They reload all the time, so they are quiet. */
export const matchLists =
  <T extends Marked>(path: string, Type: new (json: unknown) => T) =>
  (name: string, known: readonly T[] = [], id?: string) =>
    ask(`${path}/${name}`, rowsOf(Type, known), id === undefined ? undefined : { id }, { known, quiet: true });
