import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../AssetImage';
import { LoadingSpinner } from '../LoadingSpinner';
import { RoundedButton } from '../RoundedButton';
import type { PictureTouch } from './PictureTouch';
import type { Playback } from './Playback';
import { PlaybackSpeedPicker } from './PlaybackSpeedPicker';
import { ProgressBar } from './ProgressBar';
import type { SwipeLevels } from './SwipeLevels';
import { SwipeSigns } from './SwipeSigns';
import { VideoBrightnessOverlay } from './VideoBrightnessOverlay';
import { VideoControl } from './VideoControl';
import { VideoSpeedSheet } from './VideoSpeedSheet';

interface Props {
  playback: Playback;
  levels: SwipeLevels;
  touch: PictureTouch;
}

/** What lies over the picture of a video. A tap shows its bars for five seconds, a second one hides them. */
export const VideoControls = observer(({ playback, levels, touch }: Props) => {
  const page = usePage();
  const { isFullScreen, hasControls } = playback;
  const [choosesSpeed, setChoosesSpeed] = useState(false);

  function tap() {
    if (!touch.isTap) return;
    if (choosesSpeed) setChoosesSpeed(false);
    else if (hasControls) playback.hideControls();
    else playback.showControls();
  }

  function doubleTap() {
    if (playback.isPlaying) playback.rest();
    else playback.wake();
    playback.showControls();
  }

  async function chooseSpeed() {
    if (isFullScreen) {
      playback.hideControls();
      setChoosesSpeed(true);
      return;
    }
    const speed = await VideoSpeedSheet.show(playback.speed);
    if (speed) playback.choose(speed);
  }

  const speedButton = (size: string) => (
    <RoundedButton className={`text-white ${size}`} onTap={chooseSpeed}>
      倍速
    </RoundedButton>
  );
  return (
    <div className="absolute inset-0 text-12">
      <SwipeSigns levels={levels} />
      <button
        type="button"
        aria-label={hasControls ? '隐藏控制栏' : '显示控制栏'}
        className="absolute inset-0 outline-none"
        onClick={({ detail }) => (detail && detail % 2 === 0 ? doubleTap() : tap())}
        onContextMenu={event => event.preventDefault()}
      />
      <Status playback={playback} />
      {playback.isFast && <p className="pointer-events-none absolute inset-x-0 top-50 text-center">倍速播放中</p>}
      {isFullScreen && choosesSpeed && (
        <div className="pointer-events-none absolute inset-0 flex items-center *:pointer-events-auto">
          <PlaybackSpeedPicker
            onSelect={speed => {
              playback.choose(speed);
              setChoosesSpeed(false);
            }}
          />
        </div>
      )}
      <Bar shown={hasControls} className="top-0 bg-linear-to-b pt-[env(safe-area-inset-top)]">
        <VideoControl
          name="返回"
          icon="arrow_back.png"
          onTap={() => (isFullScreen ? playback.turn(false) : page.close())}
        />
        <span className="flex-1" />
        {!isFullScreen && speedButton('h-30 w-50 text-12')}
      </Bar>
      <VideoBrightnessOverlay brightness={levels.brightness} />
      <Bar shown={hasControls} className="bottom-0 bg-linear-to-t">
        <PlayButton playback={playback} />
        <ProgressBar playback={playback} />
        {isFullScreen ? (
          speedButton('h-24 w-50 font-normal text-16')
        ) : (
          <VideoControl name="全屏" icon="video_rotate.png" onTap={() => playback.turn(true)} />
        )}
      </Bar>
    </div>
  );
});

/** One of the dark bands at both ends. Touches beside their controls are for the picture, those on them are not. */
const Bar = ({ shown, className, children }: { shown: boolean; className: string; children: ReactNode }) => (
  <div
    inert={!shown}
    onPointerDown={event => event.stopPropagation()}
    className={`pointer-events-none absolute inset-x-0 flex min-h-44 items-center gap-12 from-black/70 px-[max(10px,var(--beside-picture,0px))] to-transparent transition-opacity duration-300 *:pointer-events-auto ${shown ? '' : 'opacity-0'} ${className}`}
  >
    {children}
  </div>
);

const PlayButton = observer(({ playback }: { playback: Playback }) => {
  const [name, icon] =
    playback.player.status === 'completion'
      ? ['重播', 'video_replay.png']
      : playback.isPlaying
        ? ['暂停', 'video_pause.png']
        : ['播放', 'video_play.png'];
  return <VideoControl name={name} icon={icon} onTap={playback.togglePlay} />;
});

const Status = observer(({ playback }: { playback: Playback }) => {
  const { player, isFullScreen, isPlaying } = playback;
  if (player.status === 'error')
    return (
      <Middle>
        {isFullScreen && <AssetImage name="video_error.png" width={40} />}
        视频加载失败，请稍后重试
        <RoundedButton className="pointer-events-auto h-32 w-90 bg-white/10 text-13 text-white" onTap={playback.retry}>
          重新连接
        </RoundedButton>
      </Middle>
    );
  if (player.shape === null) return <Middle className="text-16">加载中...</Middle>;
  if (isPlaying && player.isWaiting)
    return (
      <Middle>
        <LoadingSpinner size={40} />
      </Middle>
    );
  return null;
});

const Middle = ({ className = '', children }: { className?: string; children: ReactNode }) => (
  <div className={`pointer-events-none absolute inset-0 flex flex-col items-center justify-center gap-12 ${className}`}>
    {children}
  </div>
);
