import { action, computed, observable, observableRef } from 'mobx';
import { Failure } from './Failure';
import { type How, Load, type LoadOptions } from './Load';
import type { RowPage } from './readRows';

interface Row {
  id: number | string | null;
}

/** The rows of a list that loads page by page. */
export class PagedList<T extends Row> extends Load {
  @observableRef private accessor held: readonly (readonly T[])[] = [];
  @observable private accessor hasMore = false;
  @observable private accessor count: number | null = null;
  /** The last page that has arrived. */
  #page = 0;

  constructor(
    private readonly fetch: (page: number, how: How) => Promise<RowPage<T> | Failure>,
    options?: LoadOptions,
  ) {
    super(options);
  }

  @computed get rows(): readonly T[] {
    return this.pages.flat();
  }

  /** One of the rows is gone, though it may still show: it no longer counts. */
  @action countOut() {
    if (this.count) this.count--;
  }

  /** The rows as they have come. */
  get pages() {
    return this.phase === 'ready' ? this.held : [];
  }

  /** Whether the server has more rows. */
  get more() {
    return this.phase === 'ready' && this.hasMore;
  }

  /** How many rows there are in all, if the server tells. */
  get total() {
    return this.phase === 'ready' ? this.count : null;
  }

  /** Whether the next page has come. A failed one is asked for again. */
  loadMore = (): Promise<boolean> => {
    // A new page doesn't go with old ones.
    const before = this.isDue ? this.renew() : this.running;
    if (!before) return this.#loadPage(this.#page + 1);
    const page = this.#page;
    // A reload leaves the list no longer than it was: whoever has reached the end still waits for the next page.
    return before.then(done => (done && this.more && this.#page <= page ? this.loadMore() : done));
  };

  #loadPage(page: number) {
    return this.ask(
      () => this.fetch(page, { quiet: true }),
      answer => this.#take([answer], page, this.held),
    );
  }

  /** A list that nobody has pulled keeps its length: all its pages come anew. */
  protected load(how: How) {
    const count = how.quiet && this.phase === 'ready' ? this.#page : 1;
    const fetch = async () => {
      const first = await this.fetch(1, how);
      // A server that is down is not asked for all others.
      if (first instanceof Failure) return first;
      const others = await Promise.all(Array.from({ length: count - 1 }, (_, i) => this.fetch(i + 2, how)));
      return others.find(page => page instanceof Failure) ?? [first, ...(others as RowPage<T>[])];
    };
    return this.ask(fetch, pages => this.#take(pages, count, []));
  }

  #take(pages: readonly RowPage<T>[], last: number, before: readonly (readonly T[])[]) {
    const known = new Map(this.held.flat().map(row => [row.id, row]));
    const keys = new Set<unknown>(before.flat().map(keyOf));
    // The server repeats a row when others have come above it.
    const isNew = (row: T) => !keys.has(keyOf(row)) && keys.add(keyOf(row));
    const come = pages.map(({ rows }) => rows.filter(isNew).map(row => keepSame(known.get(row.id), row)));
    const end = pages.at(-1)!;
    this.#page = last;
    this.held = [...before, ...come];
    this.count = end.total;
    this.hasMore = end.more;
  }
}

const keyOf = (row: Row) => row.id ?? row;

/** A row that has not changed stays the same object, and so does its view. */
const keepSame = <T>(known: T | undefined, row: T) =>
  known && JSON.stringify(known) === JSON.stringify(row) ? known : row;
