import { FeatureSwitches } from '../resources/FeatureSwitches';
import { kinds, planKind } from './kinds';
import type { SearchGroup } from './SearchApi';

/** Those that stand beside others: plans only where the app has no tab of its own for them. */
export const mixedGroups = (groups: readonly SearchGroup[] | null) =>
  groups?.filter(({ type }) => type !== planKind || !FeatureSwitches.expert) ?? [];

/** The hits of a group, as long as there are only a few. */
export function SearchHits({ group: { type, hits } }: { group: SearchGroup }) {
  const Cell = kinds[type]!.cell;
  // biome-ignore lint/suspicious/noArrayIndexKey: the server may repeat an id or send none
  return hits.map((hit, i) => <Cell key={i} row={hit} />);
}
