import { log } from '../core/log';

/** One for all sounds: Safari plays by itself, such as at a goal, only what a tap has loaded before. */
const player = globalThis.Audio && new Audio();
globalThis.addEventListener?.('click', () => player.load(), { capture: true, once: true });

/** Short sounds, one at a time. A browser plays none before the first tap and may refuse later ones: never an error. */
export const sounds = {
  async play(path: string) {
    player.src = path;
    try {
      await player.play();
    } catch (error) {
      log('no sound', path, error);
    }
  },
};
