import { observer } from 'mobx-react-lite';
import { type FormEvent, useEffect, useRef } from 'react';
import { useFound } from '../core/PageStackView';
import { AssetImage } from '../kit/AssetImage';
import { BackButton } from '../kit/BackButton';
import { useHeroFlight } from '../kit/useHeroFlight';
import { SearchPageController } from './SearchPageController';

/** By then the box has flown in, and the keyboard moves nothing under it. */
const focusAfter = 400;

/** Takes what is searched for. The keyboard comes up once, as the page opens. */
export const SearchBar = observer(() => {
  const search = useFound(SearchPageController);
  const field = useRef<HTMLInputElement>(null);
  const hasOpened = useRef(false);

  useEffect(() => {
    if (hasOpened.current) return;
    hasOpened.current = true;
    const timer = setTimeout(() => field.current!.focus({ preventScroll: true }), focusAfter);
    return () => clearTimeout(timer);
  }, []);

  function submit(event: FormEvent) {
    event.preventDefault();
    search.getSearch();
    field.current!.blur();
  }

  return (
    <header className="shrink-0 bg-white pt-[env(safe-area-inset-top)]">
      {/* The key of the keyboard belongs to the form. */}
      <form role="search" className="flex h-44 items-center gap-8 px-12" onSubmit={submit}>
        <BackButton color="black" onTap={search.results ? search.leaveResults : undefined} />
        <div ref={useHeroFlight('searchBar')} className="min-w-0 flex-1">
          <div className="flex h-32 items-center gap-6 rounded-full bg-[#f5f7fa] px-10">
            <AssetImage name="search.png" width={16} />
            <input
              ref={field}
              className="h-full min-w-0 flex-1 text-ellipsis bg-transparent text-13 outline-none placeholder:text-faint"
              type="text"
              enterKeyHint="search"
              autoComplete="off"
              aria-label="搜索"
              placeholder="搜索专家、方案、赛事、球队等"
              value={search.text}
              onChange={event => search.enter(event.target.value)}
            />
            {search.text && (
              <button type="button" aria-label="清空" className="touch-40 -mr-10 px-10" onClick={search.clear}>
                <AssetImage name="search_close.png" width={16} />
              </button>
            )}
          </div>
        </div>
        <button type="submit" className="touch-40 shrink-0 text-15 text-brand">
          搜索
        </button>
      </form>
    </header>
  );
});
