import { randomInt } from 'node:crypto';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';

// Without the letters and digits that look alike.
const alphabet = '2345678ACEHKLMNPRTUVWXY';
const most = 1000;

/** What the captcha pictures show, by the key that the app has drawn for each. */
export class Captchas {
  readonly #texts = new Map<string, string>();

  /** The text for the picture of a key; nothing when the app can't have drawn the key. */
  text(key: string) {
    if (!/^[A-Za-z0-9]{20}$/.test(key)) return undefined;
    const text = this.#texts.get(key) ?? Array.from({ length: 4 }, () => alphabet[randomInt(alphabet.length)]).join('');
    this.#texts.set(key, text);
    for (const oldest of this.#texts.keys()) if (this.#texts.size > most) this.#texts.delete(oldest);
    return text;
  }

  /** Checks what the user has read. Right or wrong, the picture is used up. */
  use(key: string, typed: string) {
    const text = this.#texts.get(key);
    this.#texts.delete(key);
    return text !== undefined && text === typed.trim().toUpperCase();
  }
}

export const captchasOf = kept((_: World) => new Captchas());
