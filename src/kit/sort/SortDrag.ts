import { haptics } from '../../platform/haptics';
import { fly } from './fly';
import { reorder } from './reorder';
import { scrollAlong } from './scrollAlong';

interface Point {
  x: number;
  y: number;
}

/** What is dragged, as it stands now. */
export interface Sorting {
  /** How many of the list's first children are items; what follows them doesn't move. */
  count: number;
  isFixed(place: number): boolean;
  /** Whether items may be moved. */
  isOpen: boolean;
  /** Called when an item is taken, before it moves. */
  take(): void;
  drop(from: number, to: number): void;
}

const delay = 400;
/** How far the finger may stray before that. */
const slop = 10;

/**
 * Lets a finger take one of equally large items to another place, once it has held it, or at once by its handle. It
 * bypasses React, so that the item keeps up with the finger.
 */
export class SortDrag {
  #timer = 0;
  /** Where the finger is on the screen, and where it has taken the item in the list. */
  #finger: Point = { x: 0, y: 0 };
  #origin: Point = { x: 0, y: 0 };
  /** Where the items stand in the list. */
  #places: readonly Point[] = [];
  #from = 0;
  #to = 0;
  /** Aborts when the item is let go; null while there is none. */
  #held: AbortController | null = null;
  /** Whether the last touch has taken an item, and so is no tap on it. */
  #hasHeld = false;

  constructor(
    private readonly list: HTMLElement,
    private readonly sorting: () => Sorting,
    signal: AbortSignal,
  ) {
    list.addEventListener('pointerdown', this.#touch, { signal });
    list.addEventListener('pointermove', this.#follow, { signal });
    list.addEventListener('pointerup', () => this.#release(this.#to), { signal });
    list.addEventListener('pointercancel', this.cancel, { signal });
    list.addEventListener('pointerleave', () => clearTimeout(this.#timer), { signal });
    // Neither the list scrolls now, nor does a sheet or a pager around it follow the finger.
    list.addEventListener('touchmove', event => this.#held && stop(event), { passive: false, signal });
    list.addEventListener('click', event => this.#hasHeld && event.detail && stop(event), { capture: true, signal });
    list.addEventListener('contextmenu', event => sorting().isOpen && event.preventDefault(), { signal });
    signal.addEventListener('abort', this.cancel);
  }

  /** Lets the item go back to where it was taken. */
  cancel = () => this.#release(this.#from);

  get #items() {
    return Array.from(this.list.children).slice(0, this.sorting().count) as HTMLElement[];
  }

  #touch = (event: PointerEvent) => {
    if (this.#held || !event.isPrimary || event.button) return;
    this.#hasHeld = false;
    const target = event.target as Element;
    const items = this.#items;
    const place = items.findIndex(item => item.contains(target));
    if (place < 0 || this.sorting().isFixed(place) || !this.sorting().isOpen) return;
    this.#from = place;
    this.#finger = { x: event.clientX, y: event.clientY };
    const take = () => this.#take(event.pointerId);
    const handle = items[place]!.querySelector('[data-sort-handle]');
    if (!handle) this.#timer = window.setTimeout(take, delay);
    else if (handle.contains(target)) take();
  };

  #take(pointer: number) {
    this.#held = new AbortController();
    this.#hasHeld = true;
    this.list.setPointerCapture(pointer);
    haptics.selectionClick();
    this.sorting().take();
    this.#places = this.#items.map(item => this.#inList(item.getBoundingClientRect()));
    this.#origin = this.#inList(this.#finger);
    this.#to = this.#from;
    this.#items[this.#from]!.toggleAttribute('data-held', true);
    scrollAlong(this.list, () => this.#finger.y, this.#place, this.#held.signal);
  }

  #inList({ x, y }: Point) {
    const { left, top } = this.list.getBoundingClientRect();
    return { x: x - left, y: y - top };
  }

  #follow = ({ clientX: x, clientY: y }: PointerEvent) => {
    if (this.#held) {
      this.#finger = { x, y };
      this.#place();
    } else if (Math.hypot(x - this.#finger.x, y - this.#finger.y) > slop) {
      clearTimeout(this.#timer);
    }
  };

  /** Puts the item under the finger, but not beyond the outermost places, and makes room for it. */
  #place = () => {
    const start = this.#places[this.#from]!;
    const finger = this.#inList(this.#finger);
    const x = this.#limit('x', start.x + finger.x - this.#origin.x);
    const y = this.#limit('y', start.y + finger.y - this.#origin.y);
    const items = this.#items;
    move(items[this.#from]!, start, { x, y });

    const { isFixed } = this.sorting();
    const distances = this.#places.map((place, i) => (isFixed(i) ? Infinity : Math.hypot(place.x - x, place.y - y)));
    const to = distances.indexOf(Math.min(...distances));
    if (to === this.#to) return;
    this.#to = to;
    for (const [next, i] of reorder(items.length, this.#from, to, isFixed).entries()) {
      if (i !== this.#from) move(items[i]!, this.#places[i]!, this.#places[next]!);
    }
  };

  #limit(axis: 'x' | 'y', value: number) {
    const places = this.#places.map(place => place[axis]);
    return Math.min(Math.max(value, Math.min(...places)), Math.max(...places));
  }

  #release(to: number) {
    clearTimeout(this.#timer);
    if (!this.#held) return;
    this.#held.abort();
    this.#held = null;
    const items = this.#items;
    fly(items, () => {
      for (const item of items) {
        item.style.transform = '';
        item.removeAttribute('data-held');
      }
      if (to !== this.#from) this.sorting().drop(this.#from, to);
    });
  }
}

const move = (item: HTMLElement, from: Point, to: Point) => {
  item.style.transform = `translate(${to.x - from.x}px, ${to.y - from.y}px)`;
};

function stop(event: Event) {
  if (event.cancelable) event.preventDefault();
  event.stopPropagation();
}
