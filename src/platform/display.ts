import { onAbort } from '../core/onAbort';
import { lifecycle } from './lifecycle';

/** The screen as the app sees it: on a wide window it still has the shape of a phone. */
export const display = {
  /** Whether what is shown lies on its side, as a video does that fills the screen. */
  isTurned: false,

  isLandscape() {
    const { clientWidth, clientHeight } = document.getElementById('app')!;
    return display.isTurned || clientWidth > clientHeight;
  },

  /** Keeps the screen from going dark until the signal aborts, where the phone lets us. */
  keepOn(signal: AbortSignal) {
    async function hold() {
      // The phone takes it back whenever the app is left.
      const lock = await navigator.wakeLock?.request('screen').catch(() => null);
      onAbort(signal, () => lock?.release());
    }
    void hold();
    lifecycle.onChange(state => state === 'resumed' && void hold(), signal);
  },
};
