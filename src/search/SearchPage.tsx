import { observer } from 'mobx-react-lite';
import { useController } from '../core/PageStackView';
import { PageTitle } from '../kit/PageTitle';
import { SearchBar } from './SearchBar';
import { SearchPageController } from './SearchPageController';
import { SearchStart } from './SearchStart';
import { SearchTabs } from './SearchTabs';

/** Searches experts, plans, leagues, teams, matches and news of both sports. */
export default observer(function SearchPage() {
  const { results } = useController(() => new SearchPageController());
  return (
    <div className="flex h-full flex-col bg-ground">
      <PageTitle>搜索</PageTitle>
      <SearchBar />
      {results ? <SearchTabs results={results} /> : <SearchStart />}
    </div>
  );
});
