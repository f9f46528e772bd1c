import { container } from '../../core/Container';
import { formatedString } from '../../core/DateFormatUtils';
import type { ListTab } from './ListTab';

export const dayText = (date: Date) => formatedString(date, 'yyyy-MM-dd');

/** The name of the controller of a tab with days; nothing for any other tab. */
export function daysName({ sport: { prefix }, kind }: ListTab) {
  if (kind === 'schedule') return `${prefix}ScheduleController` as const;
  return kind === 'end' ? (`${prefix}ResultController` as const) : null;
}

/** The list of a tab, or of its selected day; none before it has been drawn. */
export function shownList(tab: ListTab) {
  const { prefix } = tab.sport;
  if (tab.kind === 'focus') return container.tryFind(`${prefix}FocusListController`);
  const name = daysName(tab);
  const days = name && container.tryFind(name);
  return container.tryFind(`${prefix}MatchListController`, days ? tab.tag + dayText(days.date) : tab.tag);
}
