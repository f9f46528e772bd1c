import type { AnimationItem } from 'lottie-web';
import { Utils } from '../Utils';

let place: HTMLElement | undefined;
let animation: AnimationItem | undefined;

/** The animation over the text of a list that refreshes. There is one, and the list that was shown or pulled last has it. */
export const refreshAnimation = {
  /** Readies it for a list once nothing else is to be done, so that a pull doesn't wait for it. */
  prepare(header: HTMLElement) {
    requestIdleCallback(() => {
      if (!place) {
        place = document.createElement('div');
        place.className = 'size-full';
        void load(place);
      }
      if (animation?.isPaused !== false) refreshAnimation.moveTo(header);
    });
  },

  moveTo(header: HTMLElement) {
    if (place && place.parentElement !== header) header.replaceChildren(place);
  },

  play() {
    if (!matchMedia('(prefers-reduced-motion: reduce)').matches) animation?.play();
  },

  pause: () => animation?.pause(),
};

async function load(container: HTMLElement) {
  const { default: player } = await import('lottie-web/build/player/lottie_light');
  const loaded = player.loadAnimation({
    container,
    autoplay: false,
    path: Utils.getFilePath('refresh_indicator.json'),
  });
  loaded.addEventListener('DOMLoaded', () => {
    // Once a second, however long it was drawn.
    loaded.setSpeed(loaded.getDuration());
    animation = loaded;
  });
}
