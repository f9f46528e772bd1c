import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { container } from '../../core/Container';
import { afterFirstContent } from '../../core/firstContent';
import { oneAtATime } from '../../core/oneAtATime';
import { usePage } from '../../core/PageStackView';
import { ChannelBar } from '../../kit/channels/ChannelBar';
import { LoadedView } from '../../kit/LoadedView';
import { useLoad } from '../../kit/list/useLoad';
import { PageTitle } from '../../kit/PageTitle';
import { FailedView } from '../../kit/state/FailedView';
import { SkeletonList } from '../../kit/state/SkeletonList';
import { Pager } from '../../kit/tabs/Pager';
import { useTabs } from '../../kit/tabs/useTabs';
import { onEvent } from '../../platform/analytics';
import { fetchAhead, loadScript } from '../../platform/loadScript';
import { HomeNewsController, liveClass } from './HomeNewsController';
import { HomeTopBar } from './HomeTopBar';
import { LiveRoomsContext } from './LiveRoomsController';
import { NewsFeedView } from './NewsFeedView';

/** It is there before anybody asks for it: a sheet that comes later would open over whatever page is there by then. */
const loadSheet = () => import('./chooseChannel');

const openChannels = oneAtATime(async (home: HomeNewsController) => {
  const { chooseChannel } = await loadScript(loadSheet);
  await chooseChannel(home);
});

const loadLiveRooms = () => import('./LiveRoomsView');

/** The tab 首页: the news of each class that the user has. As a page of its own it has its own classes and places. */
export default observer(function HomePage() {
  const page = usePage();
  const [home] = useState(() =>
    page.name === '/navigation'
      ? container.put('HomeNewsController', () => new HomeNewsController(), page)
      : page.own(new HomeNewsController()),
  );
  const { phase, reload } = home.classes;
  useLoad(home.classes);
  useEffect(() => void afterFirstContent(() => fetchAhead(loadSheet)), []);
  return (
    <div className="flex h-full flex-col bg-linear-to-b from-white to-240 to-ground pt-[env(safe-area-inset-top)]">
      <PageTitle>资讯</PageTitle>
      <HomeTopBar />
      {phase === 'loading' && (
        <>
          <div className="h-40 shrink-0" />
          <SkeletonList />
        </>
      )}
      {phase === 'failed' && <FailedView onRetry={reload} />}
      {phase === 'ready' && <Classes home={home} />}
    </div>
  );
});

const Classes = observer(({ home }: { home: HomeNewsController }) => {
  const tabs = useTabs(home.index, home.show);
  const classes = home.classes.value!;
  return (
    <>
      <ChannelBar
        labels={classes.map(({ name }) => name ?? '')}
        {...tabs}
        onIndex={index => {
          onEvent('sypdzx', { sypdzx: classes[index]!.name });
          home.show(index);
        }}
        tabClass="px-12"
        name="全部频道"
        onOpen={() => void openChannels(home)}
      />
      <Pager {...tabs}>
        {classes.map(({ id }, i) =>
          id === liveClass ? (
            <LiveRoomsContext key={id} value={home.liveRooms}>
              <LoadedView
                load={loadLiveRooms}
                failed={retry => <FailedView text="页面加载失败，请检查网络" onRetry={retry} />}
              />
            </LiveRoomsContext>
          ) : (
            <NewsFeedView key={id ?? i} feed={home.feed(id ?? '')} />
          ),
        )}
      </Pager>
    </>
  );
});
