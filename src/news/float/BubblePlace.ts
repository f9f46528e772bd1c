import { action, observable } from 'mobx';

/** The room that the bubble keeps from the right and the lower edge; its own size is part of it. */
const extent = 66;
const left = 8;
/** From here on the sides draw the bubble to themselves. */
const pull = 20;
/** How far a finger that only taps may slip. */
const slip = 8;

/** Where the bubble is in its area: it follows the finger, and rests at the nearer side. */
export class BubblePlace {
  @observable accessor x = 0;
  @observable accessor y = 0;
  /** Whether it moves by itself. */
  @observable accessor snapping = false;

  /** Whether the finger that touched it last has moved it. */
  dragged = false;

  #width = 0;
  #height = 0;
  /** Where the finger touched, and the bubble as seen from there. */
  #touch = { x: 0, y: 0 };
  #grip = { x: 0, y: 0 };

  /** Takes the size of the area, at first and whenever it changes. */
  @action fitIn(width: number, height: number) {
    const first = !this.#width;
    const atRight = first || this.x > this.#width / 2;
    this.#width = width;
    this.#height = height;
    this.#move(atRight ? width : 0, first ? height / 3 : this.y);
  }

  @action start(x: number, y: number) {
    this.snapping = false;
    this.dragged = false;
    this.#touch = { x, y };
    this.#grip = { x: this.x - x, y: this.y - y };
  }

  @action drag(x: number, y: number) {
    this.dragged ||= Math.hypot(x - this.#touch.x, y - this.#touch.y) > slip;
    if (this.dragged) this.#move(this.#grip.x + x, this.#grip.y + y);
  }

  @action release() {
    this.snapping = true;
    this.#move(this.x > this.#width / 2 ? this.#width : 0, this.y);
  }

  #move(x: number, y: number) {
    const right = this.#width - extent;
    this.x = x > right - pull ? right : x < left + pull ? left : x;
    this.y = Math.max(0, Math.min(y, this.#height - extent));
  }
}
