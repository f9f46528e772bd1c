import { observer } from 'mobx-react-lite';
import { useFound } from '../core/PageStackView';
import { SearchKeyword } from '../kit/KeywordText';
import { usePagesAhead } from '../kit/list/usePagesAhead';
import { Pager } from '../kit/tabs/Pager';
import { TabBar } from '../kit/tabs/TabBar';
import { useTabs } from '../kit/tabs/useTabs';
import { AllHits } from './AllHits';
import { HitsOfKind } from './HitsOfKind';
import { tabTitles } from './kinds';
import { SearchPageController } from './SearchPageController';
import type { SearchResults } from './SearchResults';

/** What has been found for a word: some hits of each kind, and all of each in a tab of its own. */
export const SearchTabs = observer(({ results: { word, tabs } }: { results: SearchResults }) => {
  const { currentIndex, show } = useFound(SearchPageController);
  const pager = useTabs(currentIndex, show);
  usePagesAhead('/user/page', '/league/detail', '/soccer/detail', '/home/news');
  return (
    <>
      <TabBar labels={tabTitles} {...pager} className="h-44 shrink-0 bg-white text-15" />
      <SearchKeyword value={word}>
        <Pager {...pager}>
          {tabs.map((groups, type) => {
            // The hits of another word begin at their start.
            const key = `${type} ${word}`;
            return type ? <HitsOfKind key={key} type={type} groups={groups} /> : <AllHits key={key} groups={groups} />;
          })}
        </Pager>
      </SearchKeyword>
    </>
  );
});
