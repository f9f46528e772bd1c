import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AppBar } from '../../kit/AppBar';
import { RefreshList } from '../../kit/list/RefreshList';
import { useReload } from '../../kit/list/useReload';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { NestedTabs } from '../../kit/tabs/NestedTabs';
import { useSwipe } from '../../kit/tabs/useSwipe';
import { DetailHeader } from './DetailHeader';
import { DetailStar } from './DetailStar';
import { DetailTabBar } from './DetailTabBar';
import { DetailTabView } from './DetailTabView';
import { DetailTitle } from './DetailTitle';
import type { MatchDetailController } from './MatchDetailController';

/** The page of a match of either sport: a header that folds away over the tabs that the match has. */
export const DetailPage = observer(({ match }: { match: MatchDetailController }) => {
  const { sport, head, tabs } = match;
  const swipe = useSwipe();
  const [folded] = useState(() => observable.box(false));
  useReload(30, sport.isOpen(head.value) ? head : null);

  const hasTabs = tabs.length > 0;
  return (
    <div className="flex h-full flex-col bg-brand">
      <NestedTabs
        // The tab that a match opens on is there at once, not slid to.
        key={String(hasTabs)}
        index={match.index}
        onIndex={index => match.show(index)}
        swipe={swipe}
        onFold={part => runInAction(() => folded.set(part > 0.96))}
        bar={
          <AppBar
            wide
            className="min-h-56 bg-transparent text-white"
            leadingColor="white"
            title={<DetailTitle match={match} folded={folded} />}
            actions={<DetailStar match={match} />}
          />
        }
        header={<DetailHeader match={match} />}
        tabs={hasTabs && <DetailTabBar match={match} swipe={swipe} />}
        sheetClass={hasTabs ? 'bg-ground' : 'rounded-t-12 bg-white'}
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
    <LoadingWidget load={head} data={0} emptyView={<EmptyView fill />}>
      {() => null}
    </LoadingWidget>
  </RefreshList>
);
