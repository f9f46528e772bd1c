import { observer } from 'mobx-react-lite';
import type { MatchListController } from '../../controller/match/list/MatchListController';
import { container } from '../../core/Container';
import { HiddenMatchesBar } from './HiddenMatchesBar';
import { QuickFilterBar } from './QuickFilterBar';

interface Props {
  list: MatchListController;
  loading?: boolean;
}

/** What lies over the end of a list: its quick filter, and how many matches are hidden. It makes way for the login bar. */
export const ListFloor = observer(({ list, loading = false }: Props) => {
  const { filter, tab } = list;
  const isRaised = container.tryFind('NavigationController')?.loginFloatVisible;
  return (
    <div className={`absolute inset-x-0 transition-[bottom] ${isRaised ? 'bottom-72' : 'bottom-0'}`}>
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
