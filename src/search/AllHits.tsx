import { observer } from 'mobx-react-lite';
import type { Loaded } from '../core/Loaded';
import { useFound } from '../core/PageStackView';
import { AssetImage } from '../kit/AssetImage';
import { Scroller } from '../kit/Scroller';
import { LoadingWidget } from '../kit/state/LoadingWidget';
import { kinds } from './kinds';
import { NothingFound } from './NothingFound';
import type { SearchGroup } from './SearchApi';
import { mixedGroups, SearchHits } from './SearchHits';
import { SearchPageController } from './SearchPageController';

/** Some hits of each kind, under its title. */
export const AllHits = observer(({ groups }: { groups: Loaded<readonly SearchGroup[]> }) => {
  const { show } = useFound(SearchPageController);
  const shown = mixedGroups(groups.value);
  return (
    <Scroller className="flex h-full flex-col">
      <LoadingWidget load={groups} emptyView={<NothingFound />}>
        {() =>
          shown.map(group => {
            const { title } = kinds[group.type]!;
            return (
              <section key={group.type}>
                <header className="flex h-44 items-center justify-between px-16">
                  <h2 className="font-medium text-15">{title}</h2>
                  <button
                    type="button"
                    aria-label={`更多${title}`}
                    className="touch-40 flex items-center gap-2 text-13 text-faint"
                    onClick={() => show(group.type)}
                  >
                    更多
                    <AssetImage name="arrow_right_36.png" width={16} />
                  </button>
                </header>
                <SearchHits group={group} />
              </section>
            );
          })
        }
      </LoadingWidget>
    </Scroller>
  );
});
