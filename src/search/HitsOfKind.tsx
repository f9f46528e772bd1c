import { observer } from 'mobx-react-lite';
import type { Loaded } from '../core/Loaded';
import { GroupedList } from '../kit/list/GroupedList';
import { Scroller } from '../kit/Scroller';
import { LoadingWidget } from '../kit/state/LoadingWidget';
import { kinds } from './kinds';
import { NothingFound } from './NothingFound';
import type { SearchGroup } from './SearchApi';

interface Props {
  type: number;
  groups: Loaded<readonly SearchGroup[]>;
}

/** All hits of one kind. */
export const HitsOfKind = observer(({ type, groups }: Props) => {
  const { cell, rowHeight } = kinds[type]!;
  const rows = groups.value?.flatMap(({ hits }) => hits) ?? [];
  return (
    <Scroller className="flex h-full flex-col">
      <LoadingWidget load={groups} data={rows.length} emptyView={<NothingFound />}>
        {() => (
          <div className="pt-8">
            <GroupedList sections={[{ key: 'hits', rows }]} cell={cell} rowHeight={rowHeight} />
          </div>
        )}
      </LoadingWidget>
    </Scroller>
  );
});
