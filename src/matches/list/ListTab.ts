import { type Filtered, LeagueFilterController } from '../filter/LeagueFilterController';
import type { ListKind, MatchSport } from '../sports/MatchSport';
import { ListDays } from './ListDays';
import type { ListTraits } from './ListTraits';
import { MatchListController } from './MatchListController';

/** The earliest day of the tabs that have a list for each, counted from today. */
const firstDays: Partial<Record<ListKind, number>> = { schedule: 0, end: -6 };

/** A tab with a match list, or with one for each of seven days. */
export class ListTab implements ListTraits, Filtered {
  static #count = 0;

  /** Two hot lists may have one label. */
  readonly id = ++ListTab.#count;
  /** Null where there is only one list. */
  readonly days: ListDays | null;
  #filter: LeagueFilterController | null = null;
  /** By the time of their day. */
  readonly #lists = new Map<number | undefined, MatchListController>();

  constructor(
    readonly sport: MatchSport,
    readonly kind: ListKind,
    readonly names: ListTraits['names'],
    /** Finds the others of its sport. */
    readonly find: (kind: ListKind) => ListTab,
  ) {
    const first = firstDays[kind];
    // Leagues hidden by hand on one day show again on the next.
    this.days = first === undefined ? null : new ListDays(first, () => this.filter.clearLeague());
  }

  /** All days have it in common. */
  get filter(): LeagueFilterController {
    return (this.#filter ??= new LeagueFilterController(this));
  }

  get hasFilter() {
    return this.#filter !== null;
  }

  /** The list on show. */
  get list() {
    return this.listOf(this.days?.date);
  }

  get matches() {
    return this.list.allList ?? [];
  }

  showStart() {
    for (const { refresh } of this.#lists.values()) refresh.showStart();
  }

  /** The list of a day. It stays, so that its rows show at once again, until the day has left the calendar. */
  listOf(date?: Date) {
    const known = this.#lists.get(date?.getTime());
    if (known) return known;
    const list = new MatchListController(this, this.filter, date);
    const times = this.days?.dates.map(day => day.getTime());
    for (const time of this.#lists.keys()) if (!times?.includes(time!)) this.#lists.delete(time);
    this.#lists.set(date?.getTime(), list);
    return list;
  }
}
