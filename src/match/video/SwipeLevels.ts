import { action, observable } from 'mobx';

interface Point {
  /** From 0 at the left end of the picture to 1 at its right. */
  x: number;
  /** Pixels from its top. */
  y: number;
}

/** The edge belongs to the phone's own gestures. */
const edge = 40;
const step = 10;
/** So far a finger goes from dark to bright. */
const way = 200;

const clamp = (level: number) => Math.min(1, Math.max(0, level));

/** Fingers that go up and down over a video change its light on the left half and its volume on the right one. */
export class SwipeLevels {
  @observable accessor brightness = 1;
  /** While a finger changes it. */
  @observable accessor volume: number | null = null;
  #kind: 'brightness' | 'volume' | null = null;
  /** Where the finger started or last turned back. */
  #from = 0;
  #brightness = 1;
  #distance = 0;
  #steps = 0;

  constructor(private readonly player: { volume: number }) {}

  start({ x, y }: Point) {
    this.#kind = y < edge ? null : x > 0.5 ? 'volume' : 'brightness';
    this.#from = y;
    this.#brightness = this.brightness;
    this.#distance = this.#steps = 0;
  }

  @action move({ y }: Point) {
    if (!this.#kind || y < edge) return;
    if (this.#kind === 'volume') {
      const distance = Math.abs(y - this.#from);
      if (distance < this.#distance) this.#from = y;
      this.#distance = Math.abs(y - this.#from);
    }
    const up = this.#from - y;
    const steps = Math.trunc(up / step);
    if (steps === this.#steps) return;
    this.#steps = steps;
    if (this.#kind === 'brightness') this.brightness = clamp(this.#brightness + up / way);
    // Each step counts the whole way: the further a finger goes, the faster the volume changes.
    else this.volume = this.player.volume = clamp(this.player.volume + up / way);
  }

  @action end() {
    this.#kind = this.volume = null;
  }
}
