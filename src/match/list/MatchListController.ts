import { action, computed, observableRef } from 'mobx';
import { Controller, container } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { LocalStore } from '../../server/LocalStore';
import { filterMatches } from '../filter/filterMatches';
import { filterOf, type LeagueFilterController } from '../filter/LeagueFilterController';
import type { MatchRow } from '../sports/MatchSport';
import { groupByDay } from './groupByDay';
import type { ListTab } from './ListTab';
import { dayText } from './shownList';

declare module '../../core/Container' {
  interface Registry {
    ZqMatchListController: MatchListController;
    LqMatchListController: MatchListController;
  }
}

/** How often the list on show is loaded again. */
export const reloadTime = 10_000;

/** A list of matches. */
export class MatchListController extends Controller {
  /** The rows of the last load in the server's order; null until one has succeeded. */
  @observableRef accessor allList: readonly MatchRow[] | null = null;

  readonly filter: LeagueFilterController;
  readonly refresh = new RefreshHandle(() => this.getMatch());

  #asked = 0;
  #answered = 0;
  #askedAt = Date.now();

  constructor(
    readonly tab: ListTab,
    /** The day of a list that has only one. */
    readonly date?: Date,
  ) {
    super();
    this.filter = filterOf(tab);
  }

  get isFirstLoad() {
    return this.allList === null;
  }

  /** The rows that the filter leaves. */
  @computed get showList() {
    return filterMatches(this.allList ?? [], this.filter.choice, this.tab.sport);
  }

  /** How many matches the filter hides. */
  @computed get hideCount() {
    return (this.allList?.length ?? 0) - this.showList.length;
  }

  @computed get sections() {
    const { kind } = this.tab;
    return groupByDay(this.showList, kind === 'hot' || kind === 'focus');
  }

  override onReady() {
    void this.getMatch();
  }

  /** A reply that fails, comes late or was asked for another user changes nothing. */
  async getMatch() {
    const number = ++this.#asked;
    this.#askedAt = Date.now();
    const user = LocalStore.loginAuth?.userId;
    const { sport, kind, hotId } = this.tab;
    const rows = await sport.calls[kind](this.allList ?? [], this.date ? dayText(this.date) : hotId);
    if (rows instanceof Failure || number < this.#answered || user !== LocalStore.loginAuth?.userId) return;
    this.#answered = number;
    this.take(rows);
  }

  /** Brings a list that is shown again up to date, unless it was on show until just now. */
  onShow() {
    if (Date.now() - this.#askedAt >= reloadTime) void this.getMatch();
  }

  /** Loads it as if the user had pulled it down. */
  doRefresh() {
    return this.refresh.refresh();
  }

  /** The lottery number that the cell shows: of the kind that is filtered by, or the first that the match has. */
  getTicketName(match: MatchRow) {
    const { filterKinds } = this.tab.sport;
    const chosen = filterKinds[this.filter.choice.kind]!;
    const kinds = chosen.number ? [chosen] : filterKinds;
    return kinds.map(kind => kind.number?.(match)).find(number => number != null) ?? '';
  }

  @action protected take(rows: readonly MatchRow[]) {
    const { allList } = this;
    if (rows.length !== allList?.length || rows.some((row, i) => row !== allList[i])) this.allList = rows;
    this.filter.applyDraft();
  }
}

/** The list of a tab, or of one of its days. It stays for as long as the app runs, so that its rows show at once. */
export const listOf = (tab: ListTab, date?: Date) =>
  container.put(`${tab.sport.prefix}MatchListController`, () => new MatchListController(tab, date), {
    tag: date ? tab.tag + dayText(date) : tab.tag,
  });
