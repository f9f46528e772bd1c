import type { Marked } from '../core/markRows';
import { readRows } from '../core/readRows';
import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';

/** What a match list has, and wants to know of the answer. */
export interface ListState<T> {
  /** The rows that it has already: those that have not changed stay the same. */
  known?: readonly T[];
  /** Gets the first rows of a long list, which are worth showing before the others have been read. */
  onFirst?(rows: readonly T[]): void;
}

/** The calls of a sport's match lists, which stand under one path. They reload all the time, so they are quiet. */
export function matchLists<T extends Marked>(path: string, Type: new (json: unknown) => T) {
  function get(name: string, { known = [], ...list }: ListState<T>, id?: string) {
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
  }
  return {
    focus: (list: ListState<T>) => get('matchFocus', list, LocalStore.loginAuth?.userId ?? ''),
    hot: (list: ListState<T>, hotId: string) => get('matchCustom', list, hotId),
    all: (list: ListState<T>) => get('matchAll', list),
    begin: (list: ListState<T>) => get('matchIng', list),
    schedule: (list: ListState<T>, day: string) => get('matchSchedule', list, day),
    end: (list: ListState<T>, day: string) => get('matchResult', list, day),
  };
}
