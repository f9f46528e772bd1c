import { observer } from 'mobx-react-lite';
import { useFound } from '../core/PageStackView';
import { AssetImage } from '../kit/AssetImage';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { Pairing } from '../kit/Pairing';
import { Scroller } from '../kit/Scroller';
import { LoadingWidget } from '../kit/state/LoadingWidget';
import { openMatch } from '../sport/openMatch';
import { searchHistory } from './history';
import { matchKind } from './kinds';
import { mixedGroups, SearchHits } from './SearchHits';
import { SearchPageController } from './SearchPageController';
import { WordArea, WordChip } from './WordArea';

async function clearHistory() {
  if (await ConfirmDialog.alert('要清除所有搜索记录吗？')) searchHistory.clear();
}

/** What the user has searched for before, and what many look for. */
export const SearchStart = observer(() => {
  const { hot, hotMatches, getSearch } = useFound(SearchPageController);
  const { words } = searchHistory;
  const others = mixedGroups(hot.value).filter(({ type }) => type !== matchKind);
  return (
    <Scroller className="flex flex-col">
      {(words.length > 0 || hotMatches.length > 0) && (
        <div className="mb-8 shrink-0 bg-white pt-8">
          {words.length > 0 && (
            <WordArea
              title="历史搜索"
              action={
                <button type="button" aria-label="清除搜索记录" className="touch-40" onClick={clearHistory}>
                  <AssetImage name="trashcan.png" width={20} />
                </button>
              }
            >
              {words.map(word => (
                <WordChip key={word} className="max-w-[calc(50%-6px)]" onTap={() => getSearch(word)}>
                  {word}
                </WordChip>
              ))}
            </WordArea>
          )}
          {hotMatches.length > 0 && (
            <WordArea title="热门搜索">
              {hotMatches.map((match, i) => (
                <WordChip
                  // biome-ignore lint/suspicious/noArrayIndexKey: the server may repeat an id or send none
                  key={i}
                  className="w-[calc(50%-5px)]"
                  onTap={() => openMatch(match.sportsId, match.id)}
                >
                  <Pairing names={match.names} middle={match.score ?? ' vs '} className="justify-center" />
                </WordChip>
              ))}
            </WordArea>
          )}
        </div>
      )}
      <LoadingWidget load={hot} data={others.length} emptyView={null}>
        {() => others.map(group => <SearchHits key={group.type} group={group} />)}
      </LoadingWidget>
    </Scroller>
  );
});
