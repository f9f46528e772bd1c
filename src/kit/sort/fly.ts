import { isStill } from '../../core/isStill';

/** Makes a change that puts elements elsewhere, and lets each of them fly from where it was seen. */
export function fly(elements: readonly HTMLElement[], change: () => void) {
  const before = elements.map(element => element.getBoundingClientRect());
  change();
  if (isStill()) return;
  for (const [i, element] of elements.entries()) {
    const { left, top } = element.getBoundingClientRect();
    const [x, y] = [before[i]!.left - left, before[i]!.top - top];
    if (x || y)
      element.animate({ transform: [`translate(${x}px, ${y}px)`, 'none'] }, { duration: 200, easing: 'ease-out' });
  }
}
