import { daysOf } from './DayTabController';
import { followedOf } from './FocusListController';
import type { ListTab } from './ListTab';
import { listOf, type MatchListController } from './MatchListController';

/** The list of a tab, or of its selected day. One that nobody has seen yet starts to load. */
export function openList(tab: ListTab): MatchListController {
  if (tab.kind === 'focus') return followedOf(tab);
  const hasDays = tab.kind === 'schedule' || tab.kind === 'end';
  return listOf(tab, hasDays ? daysOf(tab).date : undefined);
}
