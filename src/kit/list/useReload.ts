import { useEffect, useEffectEvent } from 'react';
import type { Load } from '../../core/Load';
import { onAbort } from '../../core/onAbort';
import { lifecycle } from '../../platform/lifecycle';

/**
 * Renews what is loaded every so many seconds while the view is on screen and the app in front. What has grown older
 * meanwhile is renewed at once when they return. Nobody notices it, whether it succeeds or not. What can't change for the
 * time being says so by `isOpen`.
 */
export function useReload(seconds: number, load: Load | null | undefined, isOpen = () => true) {
  const canChange = useEffectEvent(isOpen);
  useEffect(() => {
    if (!load) return;
    const showing = new AbortController();
    const { signal } = showing;
    // A timer runs early now and then.
    const isOld = () => load.age > seconds * 900;
    const tick = () => lifecycle.visible && isOld() && canChange() && void load.renew();
    const timer = setInterval(tick, seconds * 1000);
    onAbort(signal, () => clearInterval(timer));
    lifecycle.onChange(tick, signal);
    tick();
    return () => showing.abort();
  }, [seconds, load]);
}
