import { runInAction } from 'mobx';
import {
  Activity,
  Children,
  isValidElement,
  type ReactNode,
  startTransition,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { Swipe } from './useTabs';

export interface PagerProps {
  /** The pages. */
  children: ReactNode;
  index: number;
  /** Called when the user has swiped to another page. */
  onIndex: (index: number) => void;
  /** Moves the indicator of the tab bar along. */
  swipe?: Swipe;
  /** Whether a finger can change the page. */
  swipeable?: boolean;
}

/**
 * Pages side by side. Each is drawn when it first comes into sight; out of sight it keeps its state and sleeps. A pager
 * in another one moves first, and passes the swipe on at its end.
 */
export function Pager({ children, index, onIndex, swipe, swipeable = true }: PagerProps) {
  const box = useRef<HTMLDivElement>(null);
  /** The page that the pager stands at or is on its way to. */
  const target = useRef(-1);
  const [sight, setSight] = useState({ from: index, to: index });
  const list = Children.toArray(children);
  const keys = list.map((page, i) => (isValidElement(page) ? page.key : i));
  const { length: count } = list;
  const order = keys.join(' ');
  const [known, setKnown] = useState(order);
  if (order !== known) {
    // Among other pages the one on show is there at once, not slid to.
    setKnown(order);
    setSight({ from: index, to: index });
  }
  /** How many pages there were when it last moved. */
  const passed = useRef(count);
  const key = keys[index] ?? null;
  /** Whether it is on its way to where the app wants it. Until a finger moves it, the pages that it passes mean nothing. */
  const isLed = useRef(false);
  /** The page at which it stands. When that gets another place, the browser goes there with it. */
  const held = useRef(key);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever the others do, this page stays
  useLayoutEffect(() => {
    const before = target.current;
    const near = Math.abs(before - index) === 1 && passed.current === count;
    // A page that has gone leaves its place to the next one, and the browser stays there.
    const hasMoved = held.current !== key && keys.includes(held.current);
    passed.current = count;
    target.current = index;
    held.current = key;
    // A new pager stands at its first page. To tell it to go there would force a layout.
    if ((before === index && !hasMoved) || (before < 0 && index === 0)) return;
    const pager = box.current!;
    const width = widthOf(pager);
    const left = index * width;
    const nearest = Math.round(pager.scrollLeft / width) * width;
    // The last few pixels of a swipe are slow, and would still lead back.
    if (!isLed.current && Math.abs(pager.scrollLeft - nearest) > 1) stopGlide(pager);
    isLed.current ||= Math.abs(pager.scrollLeft - left) > 1;
    pager.scrollTo({ left, behavior: near ? 'auto' : 'instant' });
  }, [index, count, key]);

  useLayoutEffect(() => {
    runInAction(() => swipe?.set(box.current));
    return () => runInAction(() => swipe?.set(null));
  }, [swipe]);

  useEffect(() => {
    // The box itself: a pager that is hidden in another one has lost it when this is last called.
    const pager = box.current!;
    const resized = new ResizeObserver(() => {
      pager.scrollTo({ left: target.current * widthOf(pager), behavior: 'instant' });
    });
    resized.observe(pager);
    return () => resized.disconnect();
  }, []);

  function follow(pager: HTMLElement) {
    const width = widthOf(pager);
    if (!width) return;
    const position = pager.scrollLeft / width;
    const [from, to] = [Math.floor(position + 0.01), Math.ceil(position - 0.01)];
    if (from !== sight.from || to !== sight.to) startTransition(() => setSight({ from, to }));
    // What is left of a swipe may put it a little aside: see `stay`.
    if (Math.abs(pager.scrollLeft - target.current * width) <= 1) isLed.current = false;
    if (from !== to || from === target.current || isLed.current) return;
    target.current = from;
    held.current = keys[from] ?? null;
    onIndex(from);
  }

  /** A call right after another may end a little aside: the browser learns late how far it has come. */
  function stay(pager: HTMLElement) {
    const left = target.current * widthOf(pager);
    if (Math.abs(pager.scrollLeft - left) > 1) pager.scrollTo({ left });
    else isLed.current = false;
  }

  return (
    <div
      ref={box}
      className={`pager hide-bar flex min-h-0 flex-1 snap-x snap-mandatory overflow-y-hidden overscroll-x-contain in-[.pager]:overscroll-x-auto motion-safe:scroll-smooth ${swipeable ? 'overflow-x-auto' : 'overflow-x-hidden'}`}
      onScroll={event => event.target === event.currentTarget && follow(event.currentTarget)}
      onScrollEnd={event => event.target === event.currentTarget && stay(event.currentTarget)}
      onTouchMove={() => void (isLed.current = false)}
    >
      {list.map((page, i) => (
        <Page key={keys[i]} shown={i >= sight.from && i <= sight.to} selected={i === index}>
          {page}
        </Page>
      ))}
    </div>
  );
}

/** How wide a page is. `clientWidth` is rounded: on a phone that is 392.73 wide, it would not find the twentieth page. */
const widthOf = ({ scrollWidth, childElementCount }: HTMLElement) => scrollWidth / childElementCount;

/**
 * Ends what a swipe has left to go: the browser would add it to wherever the app leads, or catch up on it when it may scroll
 * again before the time of the swipe is over. Until then a pager around this one must not take the next swipe.
 */
function stopGlide(pager: HTMLElement) {
  pager.style.cssText = 'overflow-x: hidden; touch-action: pan-y';
  setTimeout(() => pager.removeAttribute('style'), 700);
}

function Page({ shown, selected, children }: { shown: boolean; selected: boolean; children: ReactNode }) {
  const [drawn, setDrawn] = useState(shown);
  if (shown && !drawn) setDrawn(true);
  return (
    <section className="h-full w-full shrink-0 snap-start snap-always overflow-hidden" aria-hidden={!selected}>
      {drawn && <Activity mode={shown ? 'visible' : 'hidden'}>{children}</Activity>}
    </section>
  );
}
