import { observer } from 'mobx-react-lite';
import { User } from '../../../account/User';
import { usePage } from '../../../core/PageStackView';
import { ChannelSheet } from '../../../kit/channels/ChannelSheet';
import { useLoad } from '../../../kit/list/useLoad';
import { SortableItems } from '../../../kit/sort/SortableItems';
import { FailedView } from '../../../kit/state/FailedView';
import { LateSpinner } from '../../../kit/state/LateSpinner';
import type { LeagueChannelEntity } from '../../LeagueChannelEntity';
import { LeagueBrowser } from '../leagues/LeagueBrowser';
import { ChannelEditItem } from './ChannelEditItem';
import type { LeagueChannelEditController } from './LeagueChannelEditController';

interface Props {
  editor: LeagueChannelEditController;
}

/** The sheet in which users choose the leagues among their tabs and put them into order. A tap on one of them leads there. */
export const LeagueChannelEditSheet = observer(({ editor }: Props) => (
  <ChannelSheet
    editor={editor}
    title="我的频道"
    untitled
    onSwitch={() => void editor.switch()}
    className="h-[calc(100dvh-env(safe-area-inset-top))] max-h-none"
  >
    <MyLeagues editor={editor} />
    <div data-scroller className="flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-y-contain">
      {/* Before it is known which ones the user has, leagues would still vanish from under the finger. */}
      {editor.channels.phase === 'loading' ? <LateSpinner /> : <OtherLeagues editor={editor} />}
    </div>
  </ChannelSheet>
));

const OtherLeagues = observer(({ editor }: Props) => (
  <LeagueBrowser browser={editor.browser} has={league => !editor.isMine(league)} empty="已全部添加到我的频道">
    {league => (
      <ChannelEditItem
        league={league}
        sign="add"
        onTap={() => void editor.addLeague(league)}
        onLongPress={() => void editor.begin()}
      />
    )}
  </LeagueBrowser>
));

const MyLeagues = observer(({ editor }: Props) => {
  const page = usePage();
  const { channels, editable, mine } = editor;
  useLoad(channels);

  function tap(league: LeagueChannelEntity) {
    if (editable) editor.removeLeague(league);
    else page.close(league.leagueId);
  }
  return (
    <section className="flex h-200 shrink-0 flex-col px-16">
      <header className="flex h-40 shrink-0 items-center justify-between gap-8">
        <h2 className="shrink-0 font-medium text-16">我的频道</h2>
        {!editable && <p className="truncate text-12 text-faint">点击进入赛事，长按编辑，拖拽排序</p>}
      </header>
      {channels.phase === 'failed' ? (
        <FailedView onRetry={channels.reload} height={160} />
      ) : (
        <div className="hide-bar fade-below min-h-0 flex-1 overflow-y-auto overscroll-y-contain">
          <SortableItems
            items={mine}
            idOf={({ leagueId }) => leagueId ?? 0}
            nameOf={({ leagueName }) => leagueName ?? ''}
            onSort={editor.sort}
            editing={editable}
            {...(User.isLogin && { onHold: editor.edit })}
            className="grid grid-cols-[repeat(5,54px)] justify-between"
          >
            {league => (
              <ChannelEditItem
                league={league}
                sign={editable ? 'remove' : null}
                onTap={() => tap(league)}
                onLongPress={User.isLogin ? undefined : () => void editor.begin()}
              />
            )}
          </SortableItems>
        </div>
      )}
    </section>
  );
});
