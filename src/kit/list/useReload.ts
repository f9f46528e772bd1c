import { useEffect } from 'react';
import type { Load } from '../../core/Load';
import { lifecycle } from '../../platform/lifecycle';

/**
 * Renews what is loaded every so many seconds while the view is on screen and the app in front. What has grown older
 * meanwhile is renewed at once when they return. Nobody notices it, whether it succeeds or not.
 */
export function useReload(seconds: number, load: Load | null | undefined) {
  useEffect(() => {
    if (!load) return;
    const showing = new AbortController();
    const { signal } = showing;
    // A timer runs early now and then.
    const isOld = () => load.age > seconds * 900;
    const tick = () => lifecycle.visible && isOld() && void load.renew();
    const timer = setInterval(tick, seconds * 1000);
    signal.addEventListener('abort', () => clearInterval(timer));
    lifecycle.onChange(tick, signal);
    tick();
    return () => showing.abort();
  }, [seconds, load]);
}
