import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { SwipeLevels } from '../../kit/video/SwipeLevels';
import { VideoFrame } from '../../kit/video/VideoFrame';
import { LivePlayerView } from './LivePlayerView';
import type { MatchLiveStreamController } from './MatchLiveStreamController';

interface Props {
  live: MatchLiveStreamController;
  title: string;
}

/** The picture of a live stream and its controls: on top of the page, or over the whole screen, turned on its side. */
export const MatchLiveStreamView = observer(({ live, title }: Props) => {
  const [levels] = useState(() => new SwipeLevels(live.player, { edge: 40, accelerates: true }));
  return (
    <VideoFrame
      player={live.player}
      gestures={levels}
      isFullScreen={live.isFullScreen}
      leaveFullScreen={() => live.turn(false)}
      className="h-[calc(199px+env(safe-area-inset-top))]"
    >
      <LivePlayerView live={live} levels={levels} title={title} />
    </VideoFrame>
  );
});
