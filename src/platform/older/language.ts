import { give } from './give';

// Chromium 93 to 110
give(Object, {
  hasOwn: (object: object, key: PropertyKey) => Object.getOwnPropertyDescriptor(object, key) !== undefined,
});

give(Array.prototype, {
  findLastIndex(fits: (item: unknown, index: number, all: unknown[]) => unknown) {
    let index = this.length;
    while (index-- && !fits(this[index], index, this));
    return index;
  },
  findLast(fits: (item: unknown, index: number, all: unknown[]) => unknown) {
    return this[this.findLastIndex(fits)];
  },
  toSorted(compare?: (a: unknown, b: unknown) => number) {
    return [...this].sort(compare);
  },
  toReversed() {
    return [...this].reverse();
  },
  toSpliced(...change: [number, number, ...unknown[]]) {
    const copy = [...this];
    copy.splice(...change);
    return copy;
  },
  with(index: number, item: unknown) {
    return this.toSpliced(index, 1, item);
  },
});
