/**
 * What the app uses of the Navigation API, for Chromium before 102 and Safari before 26.2. Frames take steps in the same
 * history, and tell nobody. So each entry of the app keeps the places of those up to it.
 */
class OldNavigation extends EventTarget {
  #length: number;

  constructor() {
    super();
    const push = history.pushState.bind(history);
    const replace = history.replaceState.bind(history);
    const place = (state: object | null, before: readonly number[]) =>
      replace({ ...state, places: [...before, history.length - 1] }, '');
    const tell = () => this.dispatchEvent(new Event('currententrychange'));

    if (!this.#places.length) place(history.state, []);
    this.#length = this.#places.length;
    history.pushState = (state, ...address) => {
      const before = this.#places;
      push(state, ...address);
      place(state, before);
      this.#length = this.#places.length;
      tell();
    };
    history.replaceState = (state, ...address) => replace({ ...state, places: this.#places }, ...address);
    addEventListener('popstate', tell);
  }

  get #places(): readonly number[] {
    return history.state?.places ?? [];
  }

  get currentEntry() {
    return { index: this.#places.length - 1 };
  }

  entries() {
    return Array.from({ length: this.#length }, (_, key) => ({ key }));
  }

  traverseTo(key: number) {
    const finished = this.#go(key);
    return { committed: finished, finished };
  }

  async #go(index: number) {
    // What frames have done since the last entry is unknown: such a jump ends at a step of theirs, of which nobody hears.
    for (let jumps = 0; this.currentEntry.index !== index && jumps < 20; jumps++) {
      const places = this.#places;
      const from = places.length - 1;
      const arrived = new Promise(resolve => addEventListener('popstate', resolve, { once: true }));
      // A full history counts no further.
      history.go(Math.min(index - from, index < from ? places[index]! - places[from]! : Number.POSITIVE_INFINITY));
      await Promise.race([arrived, new Promise(resolve => setTimeout(resolve, 300))]);
    }
  }
}

if (!('navigation' in window)) Object.assign(window, { navigation: new OldNavigation() });

export {};
