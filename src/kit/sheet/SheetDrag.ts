import { isScrolled } from '../list/followPull';

/** Moves a sheet down with the finger, and closes it when it was dragged far or fast enough. */
export class SheetDrag {
  #offset = 0;
  /** Pixels in a millisecond. */
  #speed = 0;
  #time = 0;
  #touched: EventTarget | null = null;
  #isClosing = false;

  constructor(
    private readonly sheet: HTMLElement,
    private readonly close: () => void,
    /** The part of its height by which it is dragged until it closes with the finger still down. */
    private readonly limit = Number.POSITIVE_INFINITY,
  ) {}

  start = ({ target }: TouchEvent) => {
    this.#touched = target;
  };

  /** What has scrolled inside the sheet goes back to its top first. */
  ready = () => !isScrolled(this.#touched, this.sheet);

  move = (offset: number) => {
    if (offset > this.limit * this.sheet.offsetHeight) this.#isClosing = true;
    if (this.#isClosing) return this.release();
    const now = performance.now();
    this.#speed = (offset - this.#offset) / (now - this.#time);
    this.#time = now;
    this.#place(offset);
  };

  release = () => {
    if (this.#isClosing || this.#offset > this.sheet.offsetHeight / 3 || (this.#offset > 0 && this.#speed > 0.5))
      this.close();
    this.#place(0);
  };

  #place(offset: number) {
    this.#offset = offset;
    this.sheet.style.transitionDuration = offset ? '0s' : '';
    this.sheet.style.transform = offset ? `translateY(${offset}px)` : '';
  }
}
