import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { rowsOf } from '../../core/readRows';
import { ToastUtils } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { ask } from '../../server/ask';
import { LiveRoomEntity } from './LiveRoomEntity';
import { MatchVideoEntity } from './MatchVideoEntity';

/** The server's code for a match that nobody shows yet. */
const nothingYet = 1001;

export const VideoApi = {
  /** Says so itself when there is nothing to see yet, above all not the expert for whom the user has come. */
  async getVideoList(matchId: number, sportsId: number, expertId: string | undefined, how: How) {
    const videos = await ask('/info/info-video-do/list', rowsOf(MatchVideoEntity), { matchId, sportsId }, how);
    if (videos instanceof Failure && videos.code === nothingYet) {
      if (expertId) void ConfirmDialog.single('专家暂未开始直播，看看其他专家吧');
      else if (videos.message) ToastUtils.show(videos.message);
    }
    return videos;
  },

  getLiveDetail: (expertId: string | null, liveId: number, how: How) =>
    ask('/plan/app-live/room', LiveRoomEntity, { expertId, liveId }, how),
};
