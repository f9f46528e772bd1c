import { afterPaint } from '../../core/afterPaint';
import { onAbort } from '../../core/onAbort';

/** Lets the cover scroll as far as the list. */
export function stretch(cover: HTMLElement, { scrollHeight, clientHeight }: HTMLElement) {
  (cover.lastElementChild as HTMLElement).style.height = `${scrollHeight - clientHeight}px`;
}

/** None while the page on show has yet to be drawn. One that still sleeps has forgotten where it stands. */
export function listOnShow(frame: HTMLElement) {
  const list = frame.querySelector<HTMLElement>('.pager [data-scroller]:not([aria-hidden=true] *)');
  return list?.clientHeight ? list : null;
}

/**
 * Lets the cover and the list on show scroll as one, whichever of them is dragged. Where nothing has been scrolled yet,
 * the first frame doesn't wait for it.
 */
export function goTogether(frame: HTMLElement, cover: HTMLElement, isNew: boolean, tell: (scrollTop: number) => void) {
  const listening = new AbortController();
  const { signal } = listening;
  /** Where each of them was put, by which it is known that it has not moved by itself. */
  const put = new Map<Element, number>();

  function follow(moved: EventTarget | null) {
    const list = listOnShow(frame);
    // The next list starts where it has gone alone.
    if (!list && moved === cover) tell(cover.scrollTop);
    if (!list || (moved !== list && moved !== cover)) return;
    const other = moved === list ? cover : list;
    const { scrollTop } = moved as HTMLElement;
    if (Math.abs(scrollTop - (put.get(moved as Element) ?? -1)) < 1) return;
    stretch(cover, list);
    other.scrollTop = scrollTop;
    put.set(other, other.scrollTop);
    put.delete(moved as Element);
    tell(scrollTop);
  }

  const begin = () => follow(listOnShow(frame));
  if (isNew) onAbort(signal, afterPaint(begin));
  else begin();
  frame.addEventListener('scroll', event => follow(event.target), { capture: true, passive: true, signal });
  passPulls(frame, cover, signal);
  return () => listening.abort();
}

/** Lets a pull that starts on the cover refresh the list on show. */
export function passPulls(frame: HTMLElement, cover: HTMLElement, signal: AbortSignal) {
  function passOn(event: TouchEvent) {
    const { type, cancelable } = event;
    const copy = new TouchEvent(type, { cancelable, touches: Array.from(event.touches) });
    listOnShow(frame)?.dispatchEvent(copy);
    if (copy.defaultPrevented) event.preventDefault();
  }
  for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const) {
    cover.addEventListener(type, passOn, { passive: type !== 'touchmove', signal });
  }
}
