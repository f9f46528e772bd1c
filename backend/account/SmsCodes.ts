import { randomInt } from 'node:crypto';
import { hour, minute } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';

const lifetime = 5 * minute;
const mostTries = 5;
const mostADay = 10;

interface Sent {
  code: string;
  purpose: number;
  time: number;
  tries: number;
}

/** The SMS codes that phones have got. Only the latest of a phone counts. */
export class SmsCodes {
  readonly #latest = new Map<string, Sent>();
  readonly #times = new Map<string, readonly number[]>();
  readonly #now: () => number;

  constructor(now: () => number) {
    this.#now = now;
  }

  /** Makes a code for the phone, unless it has got one within the last minute or too many within a day. */
  make(phone: string, purpose: number) {
    const time = this.#now();
    const times = (this.#times.get(phone) ?? []).filter(earlier => time - earlier < 24 * hour);
    if (times.length >= mostADay || times.some(earlier => time - earlier < minute)) return undefined;
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.#times.set(phone, [...times, time]);
    this.#latest.set(phone, { code, purpose, time, tries: 0 });
    return code;
  }

  /** Checks what the user has typed. A right code is used up, and so is one that was guessed at too often. */
  use(phone: string, purpose: number, typed: string): 'right' | 'wrong' | 'expired' {
    const sent = this.#latest.get(phone);
    if (sent?.purpose !== purpose || this.#now() - sent.time > lifetime) return 'expired';
    const right = sent.code === typed;
    if (right || ++sent.tries >= mostTries) this.#latest.delete(phone);
    return right ? 'right' : 'wrong';
  }

  /** What the owner of the phone can read on it. */
  read(phone: string) {
    return this.#latest.get(phone)?.code;
  }
}

export const smsCodesOf = kept(({ now }: World) => new SmsCodes(now));
