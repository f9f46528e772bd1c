import { createContext } from 'react';
import { Loaded } from '../../core/Loaded';
import { rowsOf } from '../../core/readRows';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { LiveRoomEntity } from '../../match/video/LiveRoomEntity';
import { resourceList } from '../../resources/resourceList';
import { ask } from '../../server/ask';
import { basketball, football, type Sport } from '../../sport/Sport';

/** The server's list with the banners above the rooms. */
export const liveResources = 'app_live';

/** The rooms in which experts talk about matches, by sport. */
export class LiveRoomsController {
  readonly sports = [football, basketball].map(sport => ({ sport, rooms: loadRooms(sport) }));

  reload = async () => {
    const loads = [resourceList(liveResources).renew(), ...this.sports.map(({ rooms }) => rooms.reload())];
    return (await Promise.all(loads)).every(Boolean);
  };

  readonly list = new RefreshHandle(this.reload);

  doRefresh = () => this.list.refresh();
}

/** Gives them to the view of their class, which is fetched when it first shows. */
export const LiveRoomsContext = createContext<LiveRoomsController | null>(null);

const loadRooms = ({ id: sportsId }: Sport) =>
  new Loaded(how => ask('/plan/app-live/roomList', rowsOf(LiveRoomEntity), { sportsId }, how));
