import type { Marked } from '../core/markRows';
import { readRows } from '../core/readRows';
import { ask } from '../server/ask';

/** What a match list has, and wants to know of the answer. */
export interface ListState<T> {
  /** The rows that it has already: those that have not changed stay the same. */
  known?: readonly T[];
  /** Gets the first rows of a long list, which are worth showing before the others have been read. */
  onFirst?(rows: readonly T[]): void;
}

/** The call of the match lists that stand under one path; some take an id. They reload all the time, so they are quiet. */
export const matchLists =
  <T extends Marked>(path: string, Type: new (json: unknown) => T) =>
  (name: string, { known = [], ...list }: ListState<T> = {}, id?: string) => {
    let held = known;
    const takeFirst = (rows: readonly T[]) => {
      held = rows;
      list.onFirst!(rows);
    };
    return ask(`${path}/${name}`, rows => readRows(Type, rows, held), id === undefined ? undefined : { id }, {
      known,
      quiet: true,
      onFirst: list.onFirst && takeFirst,
    });
  };
