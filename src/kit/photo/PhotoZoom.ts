interface Grip {
  x: number;
  y: number;
  /** Between two fingers; 0 for one. */
  distance: number;
}

const smallest = 0.5;

/** Lets fingers zoom and move a picture that stands in the middle of a frame. */
export class PhotoZoom {
  #scale = 1;
  #x = 0;
  #y = 0;
  #grip: Grip = { x: 0, y: 0, distance: 0 };

  constructor(
    private readonly frame: HTMLElement,
    private readonly picture: HTMLElement,
    signal: AbortSignal,
  ) {
    frame.addEventListener('touchstart', this.#hold, { passive: true, signal });
    frame.addEventListener('touchmove', this.#move, { passive: false, signal });
    frame.addEventListener('touchend', this.#hold, { signal });
    frame.addEventListener('dblclick', this.#toggle, { signal });
  }

  reset() {
    this.#zoom(1, 0, 0);
  }

  #hold = (event: TouchEvent) => {
    if (event.touches.length) this.#grip = this.#read(event);
  };

  #move = (event: TouchEvent) => {
    const last = this.#grip;
    this.#grip = this.#read(event);
    const { x, y, distance } = this.#grip;
    // One finger on a small picture turns the pages.
    if (!distance && this.#scale <= 1) return;
    event.preventDefault();
    this.#x += x - last.x;
    this.#y += y - last.y;
    this.#zoom(distance ? (this.#scale * distance) / last.distance : this.#scale, x, y);
  };

  #toggle = ({ clientX, clientY }: MouseEvent) => {
    this.picture.style.transitionDuration = '200ms';
    const { x, y } = this.#fromMiddle(clientX, clientY);
    this.#zoom(this.#scale === 1 ? this.#cover() : 1, x, y);
  };

  /** Scales the picture about a point, which stays under the finger. */
  #zoom(wanted: number, x: number, y: number) {
    const { frame, picture } = this;
    const scale = Math.min(Math.max(wanted, smallest), 3 * this.#cover());
    const growth = scale / this.#scale;
    const limit = (position: number, size: number, room: number) => {
      const most = Math.max(0, (size * scale - room) / 2);
      return Math.min(Math.max(position, -most), most);
    };
    this.#scale = scale;
    this.#x = limit(x - (x - this.#x) * growth, picture.offsetWidth, frame.clientWidth);
    this.#y = limit(y - (y - this.#y) * growth, picture.offsetHeight, frame.clientHeight);
    picture.style.transform = `translate(${this.#x}px, ${this.#y}px) scale(${scale})`;
    frame.style.touchAction = scale > 1 ? 'none' : '';
  }

  /** The scale at which the picture covers the frame. */
  #cover() {
    const { frame, picture } = this;
    return Math.max(frame.clientWidth / picture.offsetWidth, frame.clientHeight / picture.offsetHeight);
  }

  #read({ touches }: TouchEvent): Grip {
    this.picture.style.transitionDuration = '0s';
    const a = touches[0]!;
    const b = touches[1] ?? a;
    return {
      ...this.#fromMiddle((a.clientX + b.clientX) / 2, (a.clientY + b.clientY) / 2),
      distance: Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY),
    };
  }

  #fromMiddle(x: number, y: number) {
    const { left, top, width, height } = this.frame.getBoundingClientRect();
    return { x: x - left - width / 2, y: y - top - height / 2 };
  }
}
