import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { display } from '../../platform/display';
import { LivePlayerView } from './LivePlayerView';
import type { MatchLiveStreamController } from './MatchLiveStreamController';
import { SwipeLevels } from './SwipeLevels';

interface Props {
  live: MatchLiveStreamController;
  title: string;
}

/** The picture of a live stream and its controls: on top of the page, or over the whole screen, turned on its side. */
export const MatchLiveStreamView = observer(({ live, title }: Props) => {
  const page = usePage();
  const area = useRef<HTMLDivElement>(null);
  const picture = useRef<HTMLDivElement>(null);
  const [levels] = useState(() => new SwipeLevels(live.player));
  const { isFullScreen } = live;

  useLayoutEffect(() => {
    const { element } = live.player;
    element.className = 'size-full object-contain';
    // Moving it would pause it.
    if (element.parentNode !== picture.current) picture.current!.append(element);
  }, [live]);

  useEffect(() => {
    const shown = new AbortController();
    display.keepOn(shown.signal);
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
    display.isTurned = true;
    page.mayGoBack = () => {
      live.turn(false);
      return false;
    };
    return () => {
      display.isTurned = false;
      page.mayGoBack = mayGoBack;
    };
  }, [isFullScreen, live, page]);

  const place = ({ clientX, clientY }: { clientX: number; clientY: number }) => {
    const { left, top, right, width, height } = area.current!.getBoundingClientRect();
    const isOnItsSide = isFullScreen && height > width;
    return isOnItsSide
      ? { x: (clientY - top) / height, y: right - clientX }
      : { x: (clientX - left) / width, y: clientY - top };
  };
  return (
    <div
      ref={area}
      className={`touch-none overflow-hidden bg-black text-white ${isFullScreen ? 'screen-turned z-1' : 'relative h-[calc(199px+env(safe-area-inset-top))] pt-[env(safe-area-inset-top)]'}`}
      onPointerDown={event => levels.start(place(event))}
      onPointerMove={event => levels.move(place(event))}
      onPointerUp={() => levels.end()}
      onPointerCancel={() => levels.end()}
    >
      <div ref={picture} className="size-full" />
      <LivePlayerView live={live} levels={levels} title={title} />
    </div>
  );
});
