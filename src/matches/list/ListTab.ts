import type { ResourceEntity } from '../../resources/ResourceEntity';
import type { ListKind, MatchSport } from '../sports/MatchSport';

/** A tab with a match list, or with one for each of seven days. */
export interface ListTab {
  sport: MatchSport;
  kind: ListKind;
  /** A text, or the address of a picture. */
  label: string;
  /** What a picture says. */
  alt?: string;
  /** Under which its list and filter are registered; the date of a day follows. */
  tag: string;
  /** Names a hot list to the server. */
  hotId: string;
}

const texts = {
  focus: ['关注', 'matchFilterTagFocus'],
  all: ['全部', 'matchFilterTagAll'],
  begin: ['进行中', 'matchFilterTagBegin'],
  schedule: ['赛程', 'matchFilterTagSchedule'],
  end: ['赛果', 'matchFilterTagResult'],
} as const;

export function listTab(sport: MatchSport, kind: Exclude<ListKind, 'hot'>): ListTab {
  const [label, tag] = texts[kind];
  return { sport, kind, label, tag, hotId: '' };
}

function hotTab(sport: MatchSport, { imgUrl, title, content }: ResourceEntity): ListTab {
  const label = imgUrl || title || '';
  return { sport, kind: 'hot', label, alt: title ?? '', tag: `matchFilterTagHot${label}`, hotId: content ?? '' };
}

/** The tabs of a sport in their order. */
export const listTabs = (sport: MatchSport, hotLists: readonly ResourceEntity[]) => [
  listTab(sport, 'focus'),
  ...hotLists.map(list => hotTab(sport, list)),
  ...(['all', 'begin', 'schedule', 'end'] as const).map(kind => listTab(sport, kind)),
];
