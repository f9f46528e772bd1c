import type { MatchFocusStore } from '../../account/MatchFocusStore';
import type { Failure } from '../../core/Failure';
import type { RouteName } from '../../core/Route';
import type { Sport } from '../../sport/Sport';
import type { LeagueListEntity } from '../LeagueEntity';
import type { ListState } from '../matchLists';

/** A match as the lists and filters of both sports see it. */
export interface MatchRow {
  id: number | null;
  leagueId: number | null;
  leagueName: string | null;
  matchTime: string | null;
  intelligence: number | null;
  planCnt: number | null;
  hasEnd: boolean;
}

/** The lists of the match tab: followed matches, the server's hot ones, all, those in play, and a day to come or past. */
export type ListKind = 'focus' | 'hot' | 'all' | 'begin' | 'schedule' | 'end';

/** A tab of the league filter. */
export interface FilterKind {
  label: string;
  /** Leaves the matches that have such a lottery number. */
  number?(match: MatchRow): string | null;
  /** Leaves the matches of hot leagues. */
  hot?: true;
}

type State = ListState<MatchRow>;
type Answer = Promise<readonly MatchRow[] | Failure>;

/** Load the lists. */
interface ListCalls {
  focus(list: State): Answer;
  hot(list: State, hotId: string): Answer;
  all(list: State): Answer;
  begin(list: State): Answer;
  /** Days are written "yyyy-MM-dd". */
  schedule(list: State, day: string): Answer;
  end(list: State, day: string): Answer;
}

/** All that tells the match lists of one sport from those of the other. */
export interface MatchSport extends Sport {
  calls: ListCalls;
  /** What the user follows. */
  followed: MatchFocusStore;
  /** The first-level and hot leagues, as far as the server has told them. */
  leagues(): LeagueListEntity | null;

  /** The store and the tabs of the filter page know them by their place. */
  filterKinds: readonly FilterKind[];
  /** The one that the quick filter of the sports lottery chooses. */
  lotteryKind: number;
  /** Whether a league counts to the lottery with all of its matches, if one of them does. */
  wholeLeagues: boolean;
  filterData: 'matchAllFilterData' | 'basketAllFilterData';

  /** The setting that lets lists share their quick filter. */
  shareFilter: number;
  /** The lists whose quick filter reaches that of all matches, too. */
  reachesAll: readonly ListKind[];
  /** The lists that share the return to the default, too. */
  sharesDefault: readonly ListKind[];

  /** The resource list of its hot lists. */
  hotLists: string;
  /** Where the store keeps when ads were closed, and the keys of the ads. */
  closedAds: 'matchZqAds' | 'matchLqAds';
  adKeys: Readonly<Record<ListKind, string>>;

  /** The name of its taps for the analytics, and those of the star that follows a match or lets it go. */
  event: string;
  starEvents: { follow: string; unFollow: string };
  /** Under which the analytics know "一级", and after it "全选" and "反选" with the next numbers. */
  filterEvent: { id: string; first: number };
  configRoute: RouteName;
  filterRoute: RouteName;
}
