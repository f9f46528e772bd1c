import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { pages } from '../../core/pages';
import { numLimit } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { BackButton } from '../../kit/BackButton';
import { Badge } from '../../kit/Badge';
import { useLoad } from '../../kit/list/useLoad';
import { usePagesAhead } from '../../kit/list/usePagesAhead';
import { useVisits } from '../../kit/list/useVisits';
import { useHeroFlight } from '../../kit/useHeroFlight';
import { unread } from '../../messages/unread';
import { onEvent } from '../../platform/analytics';

/** What leads to the search and to the messages. */
export const HomeTopBar = () => (
  <header className="flex h-44 shrink-0 items-center gap-12 px-12">
    <BackButton color="black" />
    <SearchBox />
    <Messages />
  </header>
);

function SearchBox() {
  usePagesAhead('/search');
  return (
    <div ref={useHeroFlight('searchBar')} className="min-w-0 flex-1">
      <button
        type="button"
        className="touch-40 flex h-32 w-full items-center gap-6 rounded-full bg-[#f5f7fa] px-12 text-13 text-faint"
        onClick={() => void pages.push('/search')}
      >
        <AssetImage name="search.png" width={16} />
        <span className="truncate">搜索专家、方案、赛事、球队等</span>
      </button>
    </div>
  );
}

/** The bell tells how much has not been read. It asks whenever the user comes back. */
const Messages = observer(() => {
  const { letters, interactions } = unread;
  useLoad(letters, interactions);
  useVisits(letters, interactions);
  const isCounted = letters.phase !== 'loading' && interactions.phase !== 'loading';
  const count = isCounted ? (letters.value ?? 0) + (interactions.value ?? 0) : 0;
  const shown = count > 0 ? numLimit(count) : null;

  function open() {
    onEvent('znx', { znx: 0 });
    void User.needLogin(() => pages.push('/my/msg'));
  }
  return (
    <button type="button" aria-label={`消息${shown ?? ''}`} className="touch-40 ml-auto shrink-0 pr-8" onClick={open}>
      <Badge text={shown}>
        <AssetImage name="my_msg.png" width={24} />
      </Badge>
    </button>
  );
});
