import type { AnimationItem } from 'lottie-web';
import { Utils } from '../../utils/Utils';

let place: HTMLElement | undefined;
let animation: AnimationItem | undefined;

/** The animation over the text of a list that refreshes. There is one, and the list that was pulled last shows it. */
export const refreshAnimation = {
  /** Loads the player once nothing else is to be done; until then the text does alone. */
  prepare() {
    if (place) return;
    place = document.createElement('div');
    place.className = 'size-full';
    requestIdleCallback(() => void load(place!));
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
