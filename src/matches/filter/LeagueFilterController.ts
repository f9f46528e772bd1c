import { action, compareStructural, computed, observable, observableRef } from 'mobx';
import { container } from '../../core/Container';
import type { LeagueEntity } from '../LeagueEntity';
import type { ListKind, MatchRow, MatchSport } from '../sports/MatchSport';
import {
  everything,
  type FilterChoice,
  type LeagueChoice,
  type QuickFilter,
  quickFilterOf,
  withKind,
  withLeague,
  withLeagues,
  withoutLeagues,
  withQuickFilter,
} from './FilterChoice';
import { filterMatches, idsOf, listLeagues } from './filterMatches';
import { readFilter, storeFilter } from './filterRecord';
import { letterGroups } from './letterGroups';

/** Lists that may share their quick filters. */
const sharing = ['all', 'begin', 'schedule', 'end'] as const;
const isSharing = (kind: ListKind) => sharing.some(other => other === kind);

/** What is filtered. */
export interface Filtered {
  readonly sport: MatchSport;
  readonly kind: ListKind;
  readonly matches: readonly MatchRow[];
  /** Whether it has been shown. Until then it has no filter of its own, and will start with that of all matches. */
  readonly hasFilter: boolean;
  readonly filter: LeagueFilterController;
  /** For other matches than before. */
  showStart(): void;
  /** The other lists of the sport, which may follow its filter. */
  find(kind: ListKind): Filtered;
}

/** The filter of a match list; the days of a tab have one in common. */
export class LeagueFilterController {
  /** What the list shows. */
  @observableRef accessor choice = everything;
  /** What the filter page shows. If the user leaves it without "确定", the list follows at its next load. */
  @observableRef accessor draft = everything;
  /** Whether the user has closed the bar that tells of hidden matches. The next load or change brings it back. */
  @observable accessor barClosed = false;

  constructor(private readonly list: Filtered) {
    const { sport, kind } = list;
    if (kind === 'all') this.choice = this.draft = readFilter(sport);
    else if (isSharing(kind) && this.#isShared()) this.follow(list.find('all').filter.quickFilter);
  }

  get sport() {
    return this.list.sport;
  }

  get quickFilter() {
    return quickFilterOf(this.choice, this.sport);
  }

  /** Takes over what the filter page shows. */
  @action applyDraft() {
    this.choice = this.draft;
    this.barClosed = false;
  }

  @action closeBar() {
    this.barClosed = true;
  }

  /** Takes over a quick filter. */
  follow(quick: QuickFilter) {
    this.#take(withQuickFilter(this.draft, quick, this.sport));
  }

  /** The user has picked a quick filter, which other lists may follow. */
  onSelectMatchType(quick: QuickFilter) {
    this.follow(quick);
    this.#share();
  }

  onSelectDefaultMatch() {
    this.follow('all');
    if (this.sport.sharesDefault.includes(this.list.kind)) this.#share();
  }

  /** For another day: the leagues hidden by hand show again. */
  clearLeague() {
    this.#take(withoutLeagues(this.draft));
  }

  get #matches() {
    return this.list.matches;
  }

  /** The leagues of a kind, with their matches in the list. */
  getLeague(kind: number) {
    return listLeagues(this.#matches, { ...this.draft, kind }, this.sport);
  }

  @computed get allLeagueGroups() {
    return letterGroups(this.getLeague(0), idsOf(this.sport.leagues()?.hotList));
  }

  /** How many matches the filter page would hide. */
  @computed get hideMatchCount() {
    return this.#matches.length - filterMatches(this.#matches, this.draft, this.sport).length;
  }

  @action onSelectFilterType(kind: number) {
    this.draft = withKind(this.draft, kind);
  }

  onSelectAll() {
    this.#editLeagues({});
  }

  onSelectOneLevel() {
    this.#editLeagues({ oneLevel: true });
  }

  onSelectReverse() {
    const shown = this.getLeague(this.draft.kind).filter(league => league.selected);
    this.#editLeagues({ hidden: shown.map(league => league.leagueId!) });
  }

  @action onTapLeague({ leagueId, selected }: LeagueEntity) {
    this.draft = withLeague(this.draft, leagueId!, !selected);
  }

  onConfirm() {
    this.#take(this.draft);
    if (this.list.kind !== 'begin' && this.list.kind !== 'focus') this.#share();
  }

  /** All leagues of the kind that is shown at once. */
  @action #editLeagues(leagues: Partial<LeagueChoice>) {
    this.draft = withLeagues({ ...this.draft, badge: null }, leagues);
  }

  @action #take(choice: FilterChoice) {
    if (!compareStructural(choice, this.choice)) this.list.showStart();
    this.draft = choice;
    this.applyDraft();
    if (this.list.kind === 'all') storeFilter(choice, this.sport);
  }

  #isShared() {
    return container.find('MatchSettingsService').get(this.sport.shareFilter) === 1;
  }

  /** Passes the quick filter on. A list that has not been shown yet takes that of all matches when it is. */
  #share() {
    const { sport, list, quickFilter } = this;
    if (!this.#isShared()) return;
    for (const kind of sharing) {
      if (kind === list.kind || (kind === 'all' && !sport.reachesAll.includes(list.kind))) continue;
      const other = list.find(kind);
      if (other.hasFilter) other.filter.follow(quickFilter);
    }
  }
}
