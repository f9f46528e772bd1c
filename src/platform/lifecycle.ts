import { phone } from './phone';

/** Tells when the app comes back to the front or is hidden or left. */
export const lifecycle = {
  get visible() {
    return document.visibilityState === 'visible';
  },

  /** Ends the app. A browser closes only windows that the app has opened itself. */
  exit: () => void (phone ? phone.exit() : window.close()),

  onChange(callback: (state: 'resumed' | 'inactive') => void, signal?: AbortSignal) {
    const options = signal ? { signal } : {};
    document.addEventListener('visibilitychange', () => callback(lifecycle.visible ? 'resumed' : 'inactive'), options);
    addEventListener('pagehide', () => callback('inactive'), options);
  },
};
