import { LeagueFilterController } from '../filter/LeagueFilterController';
import type { ListKind } from '../sports/MatchSport';
import { ListDays } from './ListDays';
import { MatchListController } from './MatchListController';
import type { SportTabs } from './SportTabs';

interface Names {
  /** A text, or the address of a picture. */
  label: string;
  /** What a picture says. */
  alt?: string;
  /** Names it to the filter page. */
  tag: string;
  /** Names a hot list to the server. */
  hotId?: string;
}

/** A tab with a match list, or with one for each of seven days. */
export class ListTab {
  static #count = 0;

  /** Two hot lists may have one label. */
  readonly id = ++ListTab.#count;
  /** Null where there is only one list. */
  readonly days: ListDays | null;
  #filter: LeagueFilterController | null = null;
  /** By the time of their day. */
  readonly #lists = new Map<number | undefined, MatchListController>();

  constructor(
    readonly tabs: SportTabs,
    readonly kind: ListKind,
    readonly names: Names,
  ) {
    this.days = kind === 'schedule' || kind === 'end' ? new ListDays(this) : null;
  }

  get sport() {
    return this.tabs.sport;
  }

  /** All days have it in common. */
  get filter() {
    return (this.#filter ??= new LeagueFilterController(this));
  }

  /** Whether it has been shown. Until then it has no filter of its own, and will start with that of all matches. */
  get hasFilter() {
    return this.#filter !== null;
  }

  /** The list on show. */
  get list() {
    return this.listOf(this.days?.date);
  }

  /** For other matches than before. */
  showStart() {
    for (const { refresh } of this.#lists.values()) refresh.showStart();
  }

  /** The list of a day. It stays, so that its rows show at once again, until the day has left the calendar. */
  listOf(date?: Date) {
    const known = this.#lists.get(date?.getTime());
    if (known) return known;
    const list = new MatchListController(this, date);
    const times = this.days?.dates.map(day => day.getTime());
    for (const time of this.#lists.keys()) if (!times?.includes(time!)) this.#lists.delete(time);
    this.#lists.set(date?.getTime(), list);
    return list;
  }
}
