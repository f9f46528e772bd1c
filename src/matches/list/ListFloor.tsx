import { observer } from 'mobx-react-lite';
import { shell } from '../../kit/shell';
import { HiddenMatchesBar } from './HiddenMatchesBar';
import type { MatchListController } from './MatchListController';
import { QuickFilterBar } from './QuickFilterBar';

interface Props {
  list: MatchListController;
  loading?: boolean;
}

/** What lies over the end of a list: its quick filter, and how many matches are hidden. It makes way for the login bar. */
export const ListFloor = observer(({ list, loading = false }: Props) => {
  const { filter, tab } = list;
  return (
    <div className={`absolute inset-x-0 transition-[bottom] ${shell.hasLoginBar() ? 'bottom-72' : 'bottom-0'}`}>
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

/** Follows the last match, so that it can be scrolled clear of the floor. */
export const FloorSpace = observer(() => <div className={`shrink-0 ${shell.hasLoginBar() ? 'h-152' : 'h-80'}`} />);
