import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useController } from '../../core/PageStackView';
import { AppBar } from '../../kit/AppBar';
import { RefreshList } from '../../kit/list/RefreshList';
import { usePagesAhead } from '../../kit/list/usePagesAhead';
import { useReload } from '../../kit/list/useReload';
import { PageTitle } from '../../kit/PageTitle';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { NestedTabs } from '../../kit/tabs/NestedTabs';
import { useTabs } from '../../kit/tabs/useTabs';
import { MatchLiveStreamController } from '../video/MatchLiveStreamController';
import { MatchLiveStreamView } from '../video/MatchLiveStreamView';
import { DetailHeader } from './DetailHeader';
import { DetailStar } from './DetailStar';
import { DetailTabBar } from './DetailTabBar';
import { DetailTabView } from './DetailTabView';
import { DetailTitle } from './DetailTitle';
import type { MatchDetailController } from './MatchDetailController';
import { useTabsAhead } from './useTabsAhead';

/** The page of a match of either sport: a header that folds away over the tabs that the match has. */
export const DetailPage = observer(({ match }: { match: MatchDetailController }) => {
  const { sport, head, tabs } = match;
  const pager = useTabs(match.index, index => match.show(index));
  const [folded] = useState(() => observable.box(false));
  const live = useController(() => new MatchLiveStreamController(match.video));
  useReload(30, head, () => sport.isOpen(head.value));
  useTabsAhead(match);
  usePagesAhead(sport.teamRoute);

  const hasTabs = tabs.length > 0;
  const isLive = live.room !== null;
  const videoTitle = sport.videoTitle(head.value);
  return (
    <div className="flex h-full flex-col bg-ground">
      <NestedTabs
        {...pager}
        onFold={(part, scrollTop) =>
          runInAction(() => {
            folded.set(part > 0.96);
            live.isScrolled = scrollTop > 0;
          })
        }
        bar={
          isLive ? (
            <>
              {/* The video names the match only while it shows its controls. */}
              <PageTitle>{videoTitle}</PageTitle>
              <MatchLiveStreamView live={live} title={videoTitle} />
            </>
          ) : (
            <AppBar
              wide
              className="min-h-56 bg-transparent text-white"
              leadingColor="white"
              title={<DetailTitle match={match} folded={folded} />}
              actions={<DetailStar match={match} />}
            />
          )
        }
        // A video never folds away.
        header={isLive ? <div className="h-[calc(199px+env(safe-area-inset-top))]" /> : <DetailHeader match={match} />}
        tabs={
          hasTabs ? (
            <DetailTabBar match={match} swipe={pager.swipe} className={isLive ? '' : 'rounded-t-12'} />
          ) : (
            // Their room, so that nothing moves when they come.
            <div className="h-40 rounded-t-12 bg-white" />
          )
        }
        isWaiting={head.phase === 'loading'}
        sheetClass={hasTabs ? 'bg-ground' : 'bg-white'}
      >
        {hasTabs ? (
          tabs.map(title => <DetailTabView key={title} title={title} sport={sport} />)
        ) : (
          <NoTabs match={match} />
        )}
      </NestedTabs>
    </div>
  );
});

const NoTabs = ({ match: { head } }: { match: MatchDetailController }) => (
  <RefreshList onRefresh={head.reload}>
    <LoadingWidget load={head} />
  </RefreshList>
);
