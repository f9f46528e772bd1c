import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import { reorder } from './reorder';
import { SortDrag, type Sorting } from './SortDrag';

interface Props<T> {
  /** They are drawn equally large. */
  items: readonly T[];
  idOf: (item: T) => string | number;
  /** Names an item for those who can't see it. */
  nameOf: (item: T) => string;
  /** Draws an item. With a `SortHandle` in it, only that moves it. */
  children: (item: T, index: number) => ReactNode;
  /** Gets the items in their new order, and shows them so at once. */
  onSort: (items: T[]) => void;
  /** Whether an item keeps its place, whatever moves around it. */
  isFixed?: (item: T) => boolean;
  /** Whether the user is about to change the order. */
  editing?: boolean;
  /** Lets a hold move items also while nobody is editing, and is told so, to switch that on. */
  onHold?: () => void;
  /** What follows the items in the same grid. */
  end?: ReactNode;
  /** Lays the items out. */
  className?: string;
}

/** A grid or rows that a finger drags into another order. */
export const SortableItems = observer(<T,>({ editing = true, isFixed, className = '', ...props }: Props<T>) => {
  const { items, idOf, nameOf, onSort, onHold } = props;
  const list = useRef<HTMLUListElement>(null);
  const drag = useRef<SortDrag>(null);
  const isFixedAt = (place: number) => isFixed?.(items[place]!) ?? false;
  const movable = Array.from(items.keys()).filter(place => !isFixedAt(place));

  const sort = (from: number, to: number) =>
    onSort(reorder(items.length, from, to, isFixedAt).map(place => items[place]!));

  const sorting = useEffectEvent(
    (): Sorting => ({
      count: items.length,
      isFixed: isFixedAt,
      isOpen: editing || !!onHold,
      take: () => editing || flushSync(() => onHold?.()),
      drop: (from, to) => flushSync(() => sort(from, to)),
    }),
  );

  useEffect(() => {
    const listening = new AbortController();
    drag.current = new SortDrag(list.current!, () => sorting(), listening.signal);
    return () => listening.abort();
  }, []);

  const order = items.map(idOf).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: other items have come while a finger holds one
  useLayoutEffect(() => drag.current?.cancel(), [order]);

  return (
    <ul ref={list} className={`relative ${className}`}>
      {items.map((item, place) => (
        <li
          key={idOf(item)}
          className="relative rounded-4 transition-[transform,box-shadow] duration-200 data-held:z-1 data-held:bg-white data-held:shadow-held data-held:transition-[box-shadow] has-[input:focus-visible]:outline-2"
        >
          {props.children(item, place)}
          {editing && movable.length > 1 && !isFixedAt(place) && (
            <input
              type="range"
              className="sr-only"
              aria-label={`${nameOf(item)}的位置`}
              min={1}
              max={movable.length}
              value={movable.indexOf(place) + 1}
              onChange={event => sort(place, movable[event.target.valueAsNumber - 1]!)}
            />
          )}
        </li>
      ))}
      {props.end}
    </ul>
  );
});
