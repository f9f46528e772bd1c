import { phone } from './phone';

let known: { brightness: number; volume: number } | null = null;

/**
 * How bright and how loud the phone is, from 0 to 1. Both are null until it has told: a browser never does, and lets
 * nobody change them.
 */
export const levels = {
  /** The user may have changed them with the keys of the phone. */
  async read() {
    if (phone) known = await phone.getLevels();
  },

  get brightness(): number | null {
    return known?.brightness ?? null;
  },

  set brightness(level: number) {
    if (known) known.brightness = level;
    void phone?.setBrightness({ level });
  },

  get volume(): number | null {
    return known?.volume ?? null;
  },

  set volume(level: number) {
    if (known) known.volume = level;
    void phone?.setVolume({ level });
  },

  /** Makes the screen as bright as the user has it everywhere else. */
  giveBack: () => void phone?.setBrightness({ level: -1 }),
};
