import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { SportFollowButton } from '../../../account/follows/SportFollowButton';
import { LoginFirst } from '../../../account/LoginFirst';
import { AssetImage } from '../../../kit/AssetImage';
import { useLoad } from '../../../kit/list/useLoad';
import { useVisits } from '../../../kit/list/useVisits';
import { NetworkImage } from '../../../kit/NetworkImage';
import { Scroller } from '../../../kit/Scroller';
import { SortableItems } from '../../../kit/sort/SortableItems';
import { SortHandle } from '../../../kit/sort/SortHandle';
import { LoadingWidget } from '../../../kit/state/LoadingWidget';
import { SegmentTabBar } from '../../../kit/tabs/SegmentTabBar';
import { userId } from '../../../server/LocalStore';
import type { Sport } from '../../../sport/Sport';
import { DataFocusController } from './DataFocusController';

/** The tab 关注: the leagues and teams that the user follows. */
export const DataFocusView = observer(({ sport }: { sport: Sport }) => (
  // What one user has begun is nothing to the next.
  <Followed key={userId()} sport={sport} />
));

const Followed = observer(({ sport }: { sport: Sport }) => {
  const [focus] = useState(() => new DataFocusController(sport));
  const { parts, index, part, editing } = focus;
  return (
    <div className="flex h-full flex-col bg-white">
      <header className="flex shrink-0 items-center justify-between bg-ground pt-10 pr-16">
        <SegmentTabBar
          labels={parts.map(({ title }) => title)}
          index={index}
          onTap={focus.show}
          labelClass="px-10"
          needEnd={false}
          scrollable
        />
        {editing ? (
          <p className="flex items-center gap-8 text-right text-12 text-faint leading-14">
            <span className="text-balance">按住拖动条调整顺序</span>
            <button type="button" aria-label="完成" className="touch-40" onClick={() => void focus.finish()}>
              <AssetImage name="edit_check.png" width={20} />
            </button>
          </p>
        ) : (
          part.rows.length > 0 && (
            <button type="button" aria-label="调整顺序" className="touch-40" onClick={focus.edit}>
              <AssetImage name="rank_focus.png" width={20} />
            </button>
          )
        )}
      </header>
      <LoginFirst>
        <Rows focus={focus} />
      </LoginFirst>
    </div>
  );
});

const Rows = observer(({ focus: { parts, part, editing } }: { focus: DataFocusController }) => {
  const { title, follows, rows, open } = part;
  const lists = parts.map(({ follows }) => follows.list);
  useLoad(...lists);
  useVisits(...lists);
  return (
    <Scroller>
      <LoadingWidget load={follows.list} data={rows.length} emptyView={`暂无关注${title}`}>
        {() => (
          <SortableItems
            items={rows}
            idOf={({ id }) => id ?? 0}
            nameOf={({ name }) => name ?? ''}
            onSort={part.sort}
            editing={editing}
          >
            {({ id, logo, name }) => (
              <div className="flex h-50 items-center pr-16">
                <button
                  type="button"
                  className="flex h-full min-w-0 flex-1 items-center gap-8 px-16 text-left text-13"
                  onClick={() => open(id)}
                >
                  <NetworkImage src={logo} fallback="record_channel_icon.png" className="size-24 rounded-2" />
                  <span className="truncate">{name}</span>
                </button>
                {editing ? (
                  <SortHandle />
                ) : (
                  <SportFollowButton
                    follows={follows}
                    id={id ?? 0}
                    recorded
                    question="确认取消关注吗？"
                    className="h-24 w-57"
                  />
                )}
              </div>
            )}
          </SortableItems>
        )}
      </LoadingWidget>
    </Scroller>
  );
});
