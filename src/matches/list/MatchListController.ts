import { computed } from 'mobx';
import { Controller, container } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { filterMatches } from '../filter/filterMatches';
import { filterOf, type LeagueFilterController } from '../filter/LeagueFilterController';
import type { MatchRow } from '../sports/MatchSport';
import { groupByDay } from './groupByDay';
import type { ListTab } from './ListTab';
import { dayText } from './shownList';
import { today } from './today';

declare module '../../core/Container' {
  interface Registry {
    ZqMatchListController: MatchListController;
    LqMatchListController: MatchListController;
  }
}

/** A list of matches. */
export class MatchListController extends Controller {
  readonly filter: LeagueFilterController;
  /** The matches in the server's order. */
  readonly matches: Loaded<readonly MatchRow[]>;
  readonly refresh = new RefreshHandle(() => this.matches.reload());

  constructor(
    readonly tab: ListTab,
    /** The day of a list that has only one. */
    readonly date?: Date,
  ) {
    super();
    this.filter = filterOf(tab);
    this.matches = new Loaded(() => this.fetch(), { personal: tab.kind === 'focus' });
  }

  /** Null until they have been loaded. */
  get allList() {
    return this.matches.value;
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

  protected async fetch() {
    const { sport, kind, hotId } = this.tab;
    today.refresh();
    const rows = await sport.calls[kind](this.allList ?? [], this.date ? dayText(this.date) : hotId);
    if (!(rows instanceof Failure)) this.filter.applyDraft();
    return rows;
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
}

/** The list of a tab, or of one of its days. It stays for as long as the app runs, so that its rows show at once. */
export const listOf = (tab: ListTab, date?: Date) =>
  container.put(`${tab.sport.prefix}MatchListController`, () => new MatchListController(tab, date), {
    tag: date ? tab.tag + dayText(date) : tab.tag,
  });
