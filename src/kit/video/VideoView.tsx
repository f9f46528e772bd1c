import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { atMost } from '../../core/wait';
import { PictureTouch } from './PictureTouch';
import { Playback } from './Playback';
import { SwipeLevels } from './SwipeLevels';
import { VideoControls } from './VideoControls';
import { VideoFrame } from './VideoFrame';

/** How long those who wait for the shape of a video do so at most. */
const patience = 500;

interface Props {
  address: string | null;
  /** Called once the video has its height, for what stands below it: later that would be pushed away. */
  onPlaced?: () => void;
}

/**
 * Plays the video at an address, on top of a page or over the whole screen. It begins by itself, and rests while it is out
 * of sight.
 */
export const VideoView = observer(({ address, onPlaced }: Props) => {
  const page = usePage();
  const [playback] = useState(() => new Playback(address ?? '', page.signal));
  const [levels] = useState(() => new SwipeLevels(playback.player));
  const [touch] = useState(() => new PictureTouch(playback, levels));
  const { player, isFullScreen } = playback;
  const shape = player.shape ?? 16 / 9;
  const tellPlaced = useEffectEvent(() => onPlaced?.());

  useEffect(() => {
    const isKnown = () => player.shape !== null || player.status === 'error';
    const known = new Promise<void>(resolve => when(isKnown, resolve, { signal: page.signal }));
    void atMost(patience, known).then(tellPlaced);
  }, [player, page]);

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
