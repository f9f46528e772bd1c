import { action, computed, observableRef, reaction } from 'mobx';
import { User } from '../../account/User';
import { formatedString } from '../../core/DateFormatUtils';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { filterMatches } from '../filter/filterMatches';
import type { LeagueFilterController } from '../filter/LeagueFilterController';
import type { MatchRow } from '../sports/MatchSport';
import { groupByDay } from './groupByDay';
import type { ListTraits } from './ListTraits';

/** So many rows fill any phone. */
const screenful = 12;

/** A list of matches. */
export class MatchListController {
  /** The matches in the server's order. */
  readonly matches: Loaded<readonly MatchRow[]>;
  readonly refresh = new RefreshHandle(() => this.matches.reload());
  /** Those that show while the first answer is still being read. */
  @observableRef private accessor firstRows: readonly MatchRow[] = [];

  constructor(
    readonly tab: ListTraits,
    readonly filter: LeagueFilterController,
    /** The day of a list that has only one. */
    readonly date?: Date,
  ) {
    const isFollowed = tab.kind === 'focus';
    this.matches = new Loaded(() => this.#fetch(), { personal: isFollowed });
    if (isFollowed) {
      reaction(
        () => tab.sport.followed.ids.join(),
        () => void this.matches.reload({ quiet: true }),
      );
    }
  }

  /** Null until they have been loaded. */
  get allList() {
    return this.matches.value;
  }

  /** The rows that the filter leaves; as long as the others are being read, of the first ones. */
  @computed get showList() {
    return filterMatches(this.allList ?? this.firstRows, this.filter.choice, this.tab.sport);
  }

  /** How many matches the filter hides. */
  @computed get hideCount() {
    return this.allList ? this.allList.length - this.showList.length : 0;
  }

  @computed get sections() {
    return groupByDay(this.showList, this.#endedLast);
  }

  /** Whether the matches that have ended, which may lead the list, show at its end. */
  get #endedLast() {
    return this.tab.kind === 'hot' || this.tab.kind === 'focus';
  }

  /** Shows the first rows, if they fill the screen and the others will leave them in their place. */
  @action private showFirst(rows: readonly MatchRow[]) {
    const { sport } = this.tab;
    const { choice } = this.filter;
    const needsAll = sport.wholeLeagues && sport.filterKinds[choice.kind]!.number;
    if (!needsAll && filterMatches(rows, choice, sport).length >= screenful) this.firstRows = rows;
  }

  async #fetch() {
    const { sport, kind, names } = this.tab;
    if (kind === 'focus' && !User.isLogin) return [];
    const which = this.date ? formatedString(this.date, 'yyyy-MM-dd') : (names.hotId ?? '');
    const known = this.allList ?? [];
    const isFirst = !known.length && !this.#endedLast;
    const rows = await sport.calls[kind](isFirst ? { onFirst: first => this.showFirst(first) } : { known }, which);
    if (!(rows instanceof Failure)) this.filter.applyDraft();
    // For the stars, if the start could not.
    void sport.followed.list.look();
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
