import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef, useState } from 'react';
import { AssetImage } from '../../kit/AssetImage';
import { NetworkImage } from '../../kit/NetworkImage';
import { lifecycle } from '../../platform/lifecycle';
import type { ResourceEntity } from '../ResourceEntity';
import { followResource } from '../ResourceEntityEx1';
import { useResources } from '../useResources';
import { pause, slide, still } from './goRound';

interface Props {
  /** Names the place that the notices are meant for. */
  announceKey: string;
  className?: string;
}

/** Short notices that take turns in one line. Without any it takes no room. */
export const AnnouncementBar = observer(({ announceKey, className = '' }: Props) => {
  const notices = useResources('app_announce', announceKey);
  const [count, setCount] = useState(0);
  const track = useRef<HTMLDivElement>(null);
  const held = useRef(false);

  useLayoutEffect(() => {
    if (notices.length < 2) return;
    let motion: Animation | undefined;
    const timer = setInterval(() => {
      if (held.current || !lifecycle.visible) return;
      motion = track.current!.animate({ transform: ['none', 'translateY(-50%)'] }, still() ? 0 : slide);
      motion.onfinish = () => setCount(count => count + 1);
    }, pause);
    return () => {
      clearInterval(timer);
      motion?.cancel();
    };
  }, [notices]);

  if (!notices.length) return null;
  // The one that comes next waits below.
  const shown = [0, 1].slice(0, notices.length).map(next => notices[(count + next) % notices.length]!);
  return (
    <div
      className={`h-30 overflow-clip rounded-4 border-[0.5px] border-line bg-white ${className}`}
      onTouchStart={() => (held.current = true)}
      onTouchEnd={() => (held.current = false)}
      onTouchCancel={() => (held.current = false)}
    >
      <div ref={track}>
        {shown.map((notice, next) => (
          <Notice key={notice.id} notice={notice} hidden={next > 0} />
        ))}
      </div>
    </div>
  );
});

const Notice = ({ notice, hidden }: { notice: ResourceEntity; hidden: boolean }) => (
  <button
    type="button"
    aria-hidden={hidden}
    tabIndex={hidden ? -1 : 0}
    className="flex h-30 w-full items-center gap-6 px-8 text-left text-12"
    onClick={() => void followResource(notice)}
  >
    {notice.imgUrl ? (
      <NetworkImage src={notice.imgUrl} className="size-16" />
    ) : (
      <AssetImage name="scroll_announce.png" width={16} />
    )}
    <span className="min-w-0 flex-1 truncate">{notice.title}</span>
    {notice.href && <AssetImage name="arrow_right_36.png" width={12} />}
  </button>
);
