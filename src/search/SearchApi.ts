import { anything } from '../core/args';
import type { How } from '../core/Load';
import type { Marked } from '../core/markRows';
import { readRows } from '../core/readRows';
import { integer, listOf, type Reader, record } from '../core/record';
import { ask } from '../server/ask';
import { type Hit, kinds } from './kinds';

/** Hits of one kind. */
export interface SearchGroup extends Marked {
  type: number;
  hits: readonly Hit[];
}

class SearchGroupEntity extends record({ type: integer, list: listOf(anything) }) {}

/** Reads all hits as those of one kind, or with 0 as those of their group. What nobody knows here is left out. */
function groupsOf(wanted: number): Reader<SearchGroup[]> {
  const read: Reader<SearchGroup> = json => {
    const { type: own, list } = new SearchGroupEntity(json);
    const type = wanted || (own ?? 0);
    return { type, hits: kinds[type] ? readRows(kinds[type].record, list ?? []) : [] };
  };
  return groups => readRows(read, groups).filter(({ type }) => kinds[type]);
}

export const SearchApi = {
  /** What many look for: matches, and perhaps more. */
  getHot: (how: How) => ask('/info/app-search/index', groupsOf(0), { type: null, word: null }, how),

  /** All hits of one kind, or a few of each for 0. */
  getSearch: (type: number, word: string, how: How) =>
    ask('/info/app-search/query', groupsOf(type), { type, word }, how),
};
