import { computed, observable, observableRef } from 'mobx';
import { Failure } from './Failure';
import { type How, Load } from './Load';
import type { RowPage } from './readRows';

interface Row {
  id: number | string | null;
}

interface Options {
  /** How many rows a full page has. Without it, only an empty page is the end. */
  size?: number;
  /** Whether it belongs to the user. */
  personal?: boolean;
}

/** The rows of a list that loads page by page. */
export class PagedList<T extends Row> extends Load {
  @observableRef private accessor held: readonly T[] = [];
  @observable private accessor hasMore = false;
  /** How many rows there are in all, if the server tells. */
  @observable accessor total: number | null = null;
  readonly #size: number;
  /** The last page that has arrived. */
  #page = 0;

  constructor(
    private readonly fetch: (page: number, how: How) => Promise<RowPage<T> | Failure>,
    { size = 1, ...options }: Options = {},
  ) {
    super(options);
    this.#size = size;
  }

  @computed get rows() {
    return this.phase === 'ready' ? this.held : [];
  }

  /** Whether the server has more rows. */
  get more() {
    return this.phase === 'ready' && this.hasMore;
  }

  /** Whether the next page has come. A failed one is asked for again. */
  loadMore = () => this.running ?? this.#loadPage(this.#page + 1);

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
      const pages = await Promise.all(Array.from({ length: count }, (_, i) => this.fetch(i + 1, how)));
      return pages.find(page => page instanceof Failure) ?? (pages as RowPage<T>[]);
    };
    return this.ask(fetch, pages => this.#take(pages, count, []));
  }

  #take(pages: readonly RowPage<T>[], last: number, before: readonly T[]) {
    const known = new Map(this.held.map(row => [row.id, row]));
    const rows = new Map<unknown, T>(before.map(row => [row.id, row]));
    for (const row of pages.flatMap(page => page.rows)) {
      // The server repeats a row when others have come above it.
      const key = row.id ?? row;
      if (!rows.has(key)) rows.set(key, keepSame(known.get(row.id), row));
    }
    const end = pages.at(-1)!;
    this.#page = last;
    this.held = [...rows.values()];
    this.total = end.total;
    this.hasMore = end.sent >= this.#size;
  }
}

/** A row that has not changed stays the same object, and so does its view. */
const keepSame = <T>(known: T | undefined, row: T) =>
  known && JSON.stringify(known) === JSON.stringify(row) ? known : row;
