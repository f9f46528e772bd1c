/** Gives the same numbers again for the same seeds. */
export class Random {
  #state = 0;

  constructor(...seeds: number[]) {
    for (const seed of seeds) {
      this.#state = Math.imul(this.#state ^ seed, 0x9e3779b1);
      this.#state ^= this.#state >>> 15;
    }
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
