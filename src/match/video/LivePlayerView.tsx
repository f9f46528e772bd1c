/*
 * Lays three things over the live picture, from back to front: the swipe signs, a curtain for a
 * player that shows no picture, and the bars at the top and bottom. The player's status and the
 * full-screen flag are read from the controller, whose changes redraw the layer, and the buttons
 * act through that controller or close the page. The only state held here is whether the controls
 * are shown.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { LoadingSpinner } from '../../kit/LoadingSpinner';
import { RoundedButton } from '../../kit/RoundedButton';
import type { SwipeLevels } from '../../kit/video/SwipeLevels';
import { SwipeSigns } from '../../kit/video/SwipeSigns';
import { VideoControl } from '../../kit/video/VideoControl';
import type { MatchLiveStreamController } from './MatchLiveStreamController';

interface Props {
  live: MatchLiveStreamController;
  levels: SwipeLevels;
  title: string;
}

/** What lies over the picture of a live stream. A tap shows its controls for three seconds, and another one hides them. */
export const LivePlayerView = observer(({ live, levels, title }: Props) => {
  const page = usePage();
  const [shown, setShown] = useState(true);
  // The three seconds count from the moment the controls appear, and a button tapped meanwhile
  // does not extend them. The cleanup matters when a tap hides them early: hidden at 1 s and shown
  // again at 2 s, they would otherwise vanish at 3 s instead of 5 s.
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(false), 3000);
    return () => clearTimeout(timer);
  }, [shown]);

  // The controller makes its player when it first shows a room, so this view must not be rendered
  // before that.
  const { player, isFullScreen } = live;
  const isPlaying = player.status === 'started';
  const bar = `absolute inset-x-0 flex h-72 from-black/60 to-transparent transition-opacity duration-400 ${shown ? '' : 'opacity-0'}`;
  return (
    <div
      className="absolute inset-0"
      onClick={({ target }) => {
        // While the controls are shown, a tap inside a button, its icon included, must not hide
        // them. While they are hidden the layer is inert, so a tap lands here and shows them.
        if (!shown || !(target as Element).closest('button')) setShown(!shown);
      }}
    >
      <SwipeSigns levels={levels} />
      <div className={`absolute inset-0 ${shown ? '' : 'pointer-events-none'}`} inert={!shown}>
        <Status live={live} />
        <div className={`${bar} top-0 items-start bg-linear-to-b pt-[env(safe-area-inset-top)]`}>
          <div className="flex h-40 min-w-0 flex-1 items-center gap-8 px-10 text-16">
            <VideoControl
              name="返回"
              icon="arrow_back.png"
              onTap={() => (isFullScreen ? live.turn(false) : page.close())}
            />
            <span className="min-w-0 flex-1 truncate">{title}</span>
            <span className="whitespace-pre"> 直播中</span>
          </div>
        </div>
        <div className={`${bar} bottom-0 items-end bg-linear-to-t`}>
          <div className="flex h-40 flex-1 items-center gap-16 px-10">
            <VideoControl
              name={isPlaying ? '暂停' : '播放'}
              icon={isPlaying ? 'live_pause.png' : 'live_play.png'}
              onTap={live.togglePlay}
            />
            <VideoControl name="刷新" icon="live_refresh.png" onTap={live.doRefresh} />
            <button type="button" className="touch-40 ml-auto text-14" onClick={() => void live.changeLive()}>
              切换直播源
            </button>
            <VideoControl
              name={isFullScreen ? '退出全屏' : '全屏'}
              icon="fullscreen_icon.png"
              onTap={() => live.turn(!isFullScreen)}
            />
          </div>
        </div>
      </div>
    </div>
  );
});

/**
 * Sits in the layer that turns inert with the controls but does not fade with them: a message
 * stays readable, while its button takes taps only when the controls are shown.
 */
const Status = observer(({ live }: { live: MatchLiveStreamController }) => {
  switch (live.player.status) {
    case 'initialized':
      return (
        <Curtain>
          <LoadingSpinner size={44} />
          加载中
        </Curtain>
      );
    case 'error':
      return (
        <Curtain>
          视频加载失败，请稍后重试
          <RoundedButton
            className="h-30 w-74 whitespace-nowrap rounded-6 border-[0.5px] border-brand text-16"
            onTap={live.doRefresh}
          >
            重新连接
          </RoundedButton>
        </Curtain>
      );
    case 'completion':
      return <Curtain>直播已结束，看看其他的吧～</Curtain>;
    // A started or paused player keeps its picture uncovered.
    default:
      return null;
  }
});

/**
 * The isolated stacking context keeps the image, at z-index -1, behind the text but still in front
 * of the video.
 */
const Curtain = ({ children }: { children: ReactNode }) => (
  <div className="absolute inset-0 isolate flex flex-col items-center justify-center gap-8">
    <AssetImage name="live_back.png" className="-z-1 absolute inset-0 size-full object-cover" />
    {children}
  </div>
);
