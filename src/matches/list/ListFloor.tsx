import { observer } from 'mobx-react-lite';
import { HiddenMatchesBar } from './HiddenMatchesBar';
import type { MatchListController } from './MatchListController';
import { QuickFilterBar } from './QuickFilterBar';

interface Props {
  list: MatchListController;
  loading?: boolean;
}

/** What lies over the end of a list: its quick filter, and how many matches are hidden. */
export const ListFloor = observer(({ list, loading = false }: Props) => {
  const { filter, tab } = list;
  return (
    <div className="absolute inset-x-0 bottom-[var(--end-room,0px)] transition-[bottom]">
      <QuickFilterBar
        sport={tab.sport}
        loading={loading}
        quickFilter={filter.quickFilter}
        onChange={quick => filter.onSelectMatchType(quick)}
      />
      <HiddenMatchesBar list={list} />
    </div>
  );
});
