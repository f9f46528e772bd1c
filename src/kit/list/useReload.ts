import { useEffect, useEffectEvent } from 'react';
import { lifecycle } from '../../platform/lifecycle';

/**
 * Reloads every so many seconds while the view is on screen and the app in front, and at once when either returns after
 * a longer time. Give it a reload that nobody notices, such as `list.renew`.
 */
export function useReload(seconds: number, reload: () => unknown) {
  const run = useEffectEvent(reload);
  useEffect(() => {
    const showing = new AbortController();
    const { signal } = showing;
    let last = Date.now();
    const tick = () => {
      if (!lifecycle.visible) return;
      last = Date.now();
      void run();
    };
    const timer = setInterval(tick, seconds * 1000);
    signal.addEventListener('abort', () => clearInterval(timer));
    lifecycle.onChange(() => Date.now() - last >= seconds * 1000 && tick(), signal);
    return () => showing.abort();
  }, [seconds]);
}
