import type { Column } from './MatchTable';
import type { ListedMatch, PastKind, PastMatches } from './PastMatches';
import type { Figure } from './tally';

/** All that tells the tab 数据 of football from that of basketball, as far as they show the same. */
export interface AnalysisSport<Past extends ListedMatch> {
  /** Whether a team has its place also when the server knows that it has no matches. */
  showsEmptyLists: boolean;
  columns(list: PastMatches<Past>): readonly Column<Past>[];
  /** What the matches of a list add up to. */
  figures(list: PastMatches<Past>): readonly Figure[];
  /** Stands over the number of the meetings of both teams. */
  meetings: string;
  /** Whether the user chooses between opening and final odds. */
  hasFinalOdds: boolean;
  /** Tell the analytics what the user has tapped or chosen. */
  onFilter(kind: PastKind, filter: 'sameHome' | 'sameLeague'): void;
  onCount(kind: PastKind, index: number): void;
}
