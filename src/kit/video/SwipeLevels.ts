import { action, observable } from 'mobx';
import { levels } from '../../platform/levels';
import type { Gestures, Touch } from './Gestures';

const step = 10;
/** So far a finger goes from dark to bright, or from silent to loud. */
const way = 200;

const clamp = (level: number) => Math.min(1, Math.max(0, level));

interface Options {
  /** How much at the top of the picture belongs to the phone's own gestures. */
  edge?: number;
  /** Whether the volume changes the faster the further the finger goes. */
  accelerates?: boolean;
}

/** Fingers that go up and down over a video change its light on the left half and its volume on the right one. */
export class SwipeLevels implements Gestures {
  @observable accessor brightness = 1;
  /** While a finger changes it. */
  @observable accessor volume: number | null = null;
  #kind: 'brightness' | 'volume' | null = null;
  /** Where the finger started or last turned back. */
  #from = 0;
  /** What was set when it first changed something. */
  #before: number | null = null;
  #distance = 0;
  #steps = 0;
  readonly #edge: number;
  readonly #accelerates: boolean;

  constructor(
    private readonly player: { volume: number },
    { edge = 0, accelerates = false }: Options = {},
  ) {
    this.#edge = edge;
    this.#accelerates = accelerates;
  }

  start({ x, y }: Touch) {
    this.#kind = y < this.#edge ? null : x > 0.5 ? 'volume' : 'brightness';
    this.#from = y;
    this.#before = null;
    this.#distance = this.#steps = 0;
  }

  @action move({ y }: Touch) {
    if (!this.#kind || y < this.#edge) return;
    const accelerates = this.#accelerates && this.#kind === 'volume';
    if (accelerates) {
      const distance = Math.abs(y - this.#from);
      if (distance < this.#distance) this.#from = y;
      this.#distance = Math.abs(y - this.#from);
    }
    const up = this.#from - y;
    const steps = Math.trunc(up / step);
    if (steps === this.#steps) return;
    this.#steps = steps;
    this.#before ??= this.#kind === 'volume' ? this.player.volume : (levels.brightness ?? this.brightness);
    // Each step counts the whole way: the further a finger goes, the faster the volume changes.
    const level = clamp((accelerates ? this.player.volume : this.#before) + up / way);
    if (this.#kind === 'brightness') levels.brightness = this.brightness = level;
    else this.volume = this.player.volume = level;
  }

  @action end() {
    this.#kind = this.volume = null;
  }
}
