import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { PictureTouch } from './PictureTouch';
import { Playback } from './Playback';
import { SwipeLevels } from './SwipeLevels';
import { VideoControls } from './VideoControls';
import { VideoFrame } from './VideoFrame';

/**
 * Plays the video at an address, on top of a page or over the whole screen. It begins by itself, and rests while it is out
 * of sight.
 */
export const VideoView = observer(({ address }: { address: string | null }) => {
  const page = usePage();
  const [playback] = useState(() => new Playback(address ?? '', page.signal));
  const [levels] = useState(() => new SwipeLevels(playback.player));
  const [touch] = useState(() => new PictureTouch(playback, levels));
  const { player, isFullScreen } = playback;
  const shape = player.shape ?? 16 / 9;

  useEffect(() => {
    const sight = new IntersectionObserver(
      entries => {
        const { intersectionRatio } = entries.at(-1)!;
        if (intersectionRatio === 0) playback.rest();
        if (intersectionRatio > 0.99) playback.wake();
      },
      { threshold: [0, 0.995] },
    );
    sight.observe(player.element);
    return () => {
      // The page is covered.
      sight.disconnect();
      touch.end();
      playback.rest();
    };
  }, [playback, player, touch]);

  return (
    <VideoFrame
      player={player}
      gestures={touch}
      isFullScreen={isFullScreen}
      leaveFullScreen={() => playback.turn(false)}
      isUpright={shape < 1}
      shape={shape}
    >
      <VideoControls playback={playback} levels={levels} touch={touch} />
    </VideoFrame>
  );
});
