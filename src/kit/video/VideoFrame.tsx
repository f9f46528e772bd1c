import { type PointerEvent, type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { onAbort } from '../../core/onAbort';
import { usePage } from '../../core/PageStackView';
import { display } from '../../platform/display';
import { levels } from '../../platform/levels';
import type { VideoPlayer } from '../../platform/VideoPlayer';
import type { Gestures, Touch } from './Gestures';

interface Props {
  player: VideoPlayer;
  gestures: Gestures;
  isFullScreen: boolean;
  /** Called by the back key while the video fills the screen. */
  leaveFullScreen: () => void;
  /** Whether the phone is held upright for the full screen, as for a video that is higher than wide. */
  isUpright?: boolean;
  /** The height of the picture in the page: as a class, or from its width divided by its height. */
  className?: string;
  shape?: number;
  /** What lies over the picture. */
  children: ReactNode;
}

/** The picture of a video: in a page below the status bar, or over the whole screen. */
export function VideoFrame({ player, gestures, isFullScreen, isUpright = false, className = '', ...props }: Props) {
  const page = usePage();
  const area = useRef<HTMLDivElement>(null);
  const picture = useRef<HTMLDivElement>(null);
  const leave = useEffectEvent(props.leaveFullScreen);
  const fill = useEffectEvent((signal: AbortSignal) =>
    display.fill(signal, () => leave(), player.element, { isUpright }),
  );

  useLayoutEffect(() => {
    const { element } = player;
    element.className = 'size-full object-contain';
    // Moving it would pause it.
    if (element.parentNode !== picture.current) picture.current!.append(element);
  }, [player]);

  useEffect(() => {
    const shown = new AbortController();
    display.keepOn(shown.signal);
    onAbort(shown.signal, levels.giveBack);
    // A finger that changes the light scrolls no list.
    const keep = (event: TouchEvent) => event.stopPropagation();
    for (const type of ['touchstart', 'touchmove'] as const) {
      area.current!.addEventListener(type, keep, { passive: true, signal: shown.signal });
    }
    return () => shown.abort();
  }, []);

  useEffect(() => {
    if (!isFullScreen) return;
    const { mayGoBack } = page;
    const filling = new AbortController();
    fill(filling.signal);
    page.mayGoBack = () => {
      leave();
      return false;
    };
    return () => {
      filling.abort();
      page.mayGoBack = mayGoBack;
    };
  }, [isFullScreen, page]);

  function place({ clientX, clientY }: PointerEvent): Touch {
    const { left, top, right, width, height } = area.current!.getBoundingClientRect();
    const isOnItsSide = isFullScreen && !isUpright && height > width;
    return isOnItsSide
      ? { x: (clientY - top) / height, y: right - clientX, width: height }
      : { x: (clientX - left) / width, y: clientY - top, width };
  }
  const inPage = `relative pt-[env(safe-area-inset-top)] ${className}`;
  const look = isFullScreen ? `z-1 ${isUpright ? 'fixed inset-0' : 'screen-turned'}` : inPage;
  return (
    <div
      ref={area}
      className={`touch-none overflow-hidden bg-black text-white ${look}`}
      onPointerDown={event => {
        void levels.read();
        gestures.start(place(event));
      }}
      onPointerMove={event => gestures.move(place(event))}
      onPointerUp={() => gestures.end()}
      onPointerCancel={() => gestures.end()}
    >
      <div
        ref={picture}
        className={isFullScreen || !props.shape ? 'size-full' : 'max-h-[60dvh] w-full'}
        style={isFullScreen ? undefined : { aspectRatio: props.shape }}
      />
      {props.children}
    </div>
  );
}
