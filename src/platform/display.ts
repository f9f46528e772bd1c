import { observable, runInAction } from 'mobx';
import { log } from '../core/log';
import { onAbort } from '../core/onAbort';
import { lifecycle } from './lifecycle';
import { phone } from './phone';

const filled = observable.box(false);

/** A phone that keeps its bars loses nothing else. */
const ignore = (error: unknown) => log('full screen', error);

const bringBack = () => {
  if (document.fullscreenElement) document.exitFullscreen().catch(ignore);
};

/** An iPhone gives the whole screen to nothing but a video, with controls of its own. */
function fillByItself(video: AppleVideo, signal: AbortSignal, leave: () => void) {
  video.addEventListener('webkitendfullscreen', leave, { signal });
  onAbort(signal, () => video.webkitExitFullscreen?.());
  try {
    video.webkitEnterFullscreen?.();
  } catch (error) {
    // It can't before the video has begun to load.
    ignore(error);
    leave();
  }
}

interface AppleVideo extends HTMLVideoElement {
  webkitEnterFullscreen?: () => void;
  webkitExitFullscreen?: () => void;
}

/** The screen as the app sees it: on a wide window it still has the shape of a phone. */
export const display = {
  /** Whether a video fills it: nothing else has a place there. */
  get isFilled() {
    return filled.get();
  },

  isLandscape() {
    const { clientWidth, clientHeight } = document.getElementById('app')!;
    return display.isFilled || clientWidth > clientHeight;
  },

  /**
   * Gives a video the whole screen until the signal aborts, without the phone's own bars where it lets us. `leave` runs
   * when the user brings these back.
   */
  fill(signal: AbortSignal, leave: () => void, video: HTMLVideoElement, { isUpright = false } = {}) {
    runInAction(() => filled.set(true));
    if (phone) {
      display.hideBars(signal);
      void phone.turn({ landscape: !isUpright });
      onAbort(signal, () => {
        runInAction(() => filled.set(false));
        return phone!.turn({ landscape: false });
      });
      return;
    }
    onAbort(signal, () => {
      runInAction(() => filled.set(false));
      bringBack();
    });
    const follow = () => {
      if (signal.aborted) bringBack();
      document.addEventListener('fullscreenchange', () => document.fullscreenElement || leave(), { signal });
    };
    const { documentElement } = document;
    if (!documentElement.requestFullscreen) return fillByItself(video, signal, leave);
    documentElement.requestFullscreen({ navigationUI: 'hide' }).then(follow, ignore);
  },

  /** Hides the phone's own bars until the signal aborts. A browser keeps its own. */
  hideBars(signal: AbortSignal) {
    if (!phone) return;
    void phone.showBars({ shown: false });
    onAbort(signal, () => phone!.showBars({ shown: true }));
  },

  /** Keeps the screen from going dark until the signal aborts, where the phone lets us. */
  keepOn(signal: AbortSignal) {
    if (phone) {
      void phone.keepOn({ on: true });
      onAbort(signal, () => phone!.keepOn({ on: false }));
      return;
    }
    async function hold() {
      // The phone takes it back whenever the app is left.
      const lock = await navigator.wakeLock?.request('screen').catch(() => null);
      onAbort(signal, () => lock?.release());
    }
    void hold();
    lifecycle.onChange(state => state === 'resumed' && void hold(), signal);
  },
};
