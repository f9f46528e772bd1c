/**
 * Gives the same numbers again for the same seeds. Each subject has a stream of its own, such as
 * `new Random(seed, id, 'injury')`, so that a new draw changes nothing that stood before.
 */
export class Random {
  #state = 0;

  constructor(...seeds: (number | string)[]) {
    for (const seed of seeds) {
      if (typeof seed === 'number') this.#mix(seed);
      else for (let i = 0; i < seed.length; i++) this.#mix(seed.charCodeAt(i));
    }
  }

  #mix(seed: number) {
    this.#state = Math.imul(this.#state ^ seed, 0x9e3779b1);
    this.#state ^= this.#state >>> 15;
  }

  /** From 0 up to but not including 1. */
  next() {
    this.#state = (this.#state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.#state ^ (this.#state >>> 15), 1 | this.#state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  chance(share: number) {
    return this.next() < share;
  }

  /** A whole number from 0 up to but not including `limit`. */
  below(limit: number) {
    return Math.floor(this.next() * limit);
  }

  between(least: number, most: number) {
    return least + this.below(most - least + 1);
  }

  pick<T>(list: readonly T[]) {
    return list[this.below(list.length)]!;
  }

  shuffle<T>(list: readonly T[]) {
    const shuffled = [...list];
    for (let i = shuffled.length - 1; i > 0; i--) {
      const j = this.below(i + 1);
      [shuffled[i], shuffled[j]] = [shuffled[j]!, shuffled[i]!];
    }
    return shuffled;
  }
}
