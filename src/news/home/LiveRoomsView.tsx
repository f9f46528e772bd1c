import { observer } from 'mobx-react-lite';
import { useContext, useState } from 'react';
import { AssetImage } from '../../kit/AssetImage';
import { Block } from '../../kit/Block';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { NetworkImage } from '../../kit/NetworkImage';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { TabBar } from '../../kit/tabs/TabBar';
import type { LiveRoomEntity } from '../../match/video/LiveRoomEntity';
import { onEvent } from '../../platform/analytics';
import { BannerCarousel } from '../../resources/banner/BannerCarousel';
import { resourceList } from '../../resources/resourceList';
import { useResources } from '../../resources/useResources';
import { openMatch } from '../../sport/openMatch';
import { LiveRoomsContext, liveResources } from './LiveRoomsController';

/** The news class 直播: the rooms in which experts talk about matches, by sport. */
export default observer(function LiveRoomsView() {
  const live = useContext(LiveRoomsContext)!;
  const banners = useResources(liveResources, 'lbt');
  const isWaiting = resourceList(liveResources).phase === 'loading';
  const [index, setIndex] = useState(0);
  const { rooms } = live.sports[index]!;
  // Who was live may not be any more.
  useVisits(...live.sports.map(({ rooms }) => rooms));
  return (
    <RefreshList handle={live.list} onRefresh={live.reload}>
      {isWaiting && <ShimmerBox className="mx-8 mt-8 aspect-343/120 shrink-0 rounded-8" />}
      {banners.length > 0 && (
        <div className="pt-8">
          <BannerCarousel carousels={banners} aspectRatio={359 / 120} margin={8} radius={8} showTitle />
        </div>
      )}
      <TabBar
        labels={live.sports.map(({ sport }) => `${sport.name}直播`)}
        index={index}
        onIndex={index => {
          onEvent('sycj_qhl', { sycj_qhl: index });
          setIndex(index);
        }}
        layout="scroll"
        indicator={null}
        className="mt-6 -mb-6 h-40 shrink-0 gap-16 px-8 text-16"
        tabClass=""
      />
      <LoadingWidget key={index} load={rooms}>
        {rooms => (
          <ul className="grid grid-cols-2 gap-8 px-8 pt-12 pb-8">
            {rooms.map(room => (
              <li key={`${room.matchId} ${room.expertId}`} className="min-w-0">
                <Room room={room} />
              </li>
            ))}
          </ul>
        )}
      </LoadingWidget>
    </RefreshList>
  );
});

const isLive = 1;
const statuses = new Map([
  [isLive, '直播中'],
  [2, '已结束'],
]);

const Room = ({ room }: { room: LiveRoomEntity }) => {
  const { title, image, expertName, hot, status } = room;
  return (
    <Block onTap={() => openMatch(room.sportsId, room.matchId, { expertId: room.expertId ?? '' })}>
      <NetworkImage src={image} className="h-100 w-full rounded-8" />
      <h2 className="mt-2 truncate px-8 text-13">{title}</h2>
      <p className="mt-4 flex items-center gap-2 px-8 pb-8 text-12 text-faint">
        <span className="min-w-0 flex-1 truncate">{expertName}</span>
        <AssetImage name="live_hot.png" width={12} />
        {hot}
      </p>
      <span className="absolute top-0 right-0 flex h-14 items-center gap-2 rounded-4 bg-brand px-4 text-10 text-white">
        {status === isLive && <AssetImage name="in_live.gif" width={10} height={10} />}
        {statuses.get(status ?? 0) ?? '未开始'}
      </span>
    </Block>
  );
};
