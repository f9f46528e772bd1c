import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { log } from '../../core/log';
import { onAbort } from '../../core/onAbort';
import { followPull } from './followPull';
import { scrollerOf } from './scroller';

interface Props {
  onLoad: () => Promise<unknown>;
  more: boolean;
  noMoreText: string | undefined;
}

/** How near the end of the list must come, or how far it must be pulled up, to load more. */
const reach = 70;

const texts = {
  pulled: '上拉加载',
  armed: '松开刷新',
  loading: '正在加载更多的数据...',
  loaded: '加载完成',
  failed: '加载失败',
};

/** The end of a list. It loads more rows as it comes near, and after a failure when the list is pulled up. */
export function LoadMore({ onLoad, more, noMoreText = '没有更多内容了~' }: Props) {
  const [state, setState] = useState<keyof typeof texts>('pulled');
  const end = useRef<HTMLParagraphElement>(null);

  const load = useEffectEvent(async () => {
    setState('loading');
    try {
      setState((await onLoad()) === false ? 'failed' : 'loaded');
    } catch (error) {
      log('load more', error);
      setState('failed');
    }
  });

  useEffect(() => {
    if (!more) return;
    const mark = end.current!;
    const list = scrollerOf(mark);
    const listening = new AbortController();
    let loading = false;
    /** The length of the list when it last loaded. One that has not grown waits for the user. */
    let length = 0;
    let offset = 0;

    async function run() {
      length = list.scrollHeight;
      loading = true;
      await load();
      loading = false;
      if (!listening.signal.aborted) look();
    }

    /** Asks anew whether the end is near. */
    function look() {
      observer.unobserve(mark);
      observer.observe(mark);
    }

    const observer = new IntersectionObserver(
      ([entry]) => {
        if (!entry!.isIntersecting) length = 0;
        else if (loading) return;
        else if (list.scrollHeight !== length) void run();
        // The new rows may not be drawn yet, and whoever scrolls fast is at their end as soon as they are.
        else list.addEventListener('scroll', look, { once: true, passive: true, signal: listening.signal });
      },
      { root: list, rootMargin: `0px 0px ${reach}px` },
    );
    observer.observe(mark);
    onAbort(listening.signal, () => observer.disconnect());

    const pull = {
      ready: () => !loading && list.scrollTop + list.clientHeight >= list.scrollHeight - 1,
      move(distance: number) {
        offset = distance;
        setState(offset >= reach ? 'armed' : 'pulled');
      },
      release: () => void (offset >= reach && run()),
    };
    followPull(list, -1, pull, listening.signal);
    return () => listening.abort();
  }, [more]);

  return (
    <p ref={end} role="status" className="px-16 py-12 text-12 text-faint">
      {more ? texts[state] : noMoreText}
    </p>
  );
}
