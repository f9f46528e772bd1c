import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';

type Ask<T> = (how: How) => Promise<T | Failure>;

/** Two answers that show together. They have failed only if both are missing; of a reload, each that comes counts. */
export function loadedPair<A, B>(askFirst: Ask<A>, askSecond: Ask<B>) {
  const pair: Loaded<readonly [A | null, B | null]> = new Loaded(async how => {
    const [first, second] = await Promise.all([askFirst(how), askSecond(how)]);
    if (first instanceof Failure && second instanceof Failure) return first;
    const [heldFirst, heldSecond] = pair.value ?? [null, null];
    return [first instanceof Failure ? heldFirst : first, second instanceof Failure ? heldSecond : second];
  });
  return pair;
}
