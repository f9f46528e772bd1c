import { log } from '../core/log';

let playing: HTMLAudioElement | undefined;

/** Short sounds, one at a time. A browser plays none before the first tap and may refuse later ones: never an error. */
export const sounds = {
  async play(path: string) {
    playing?.pause();
    playing = new Audio(path);
    try {
      await playing.play();
    } catch (error) {
      log('no sound', path, error);
    }
  },
};
