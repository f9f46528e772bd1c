import { type FocusEvent, useLayoutEffect, useRef } from 'react';

/** Moves the focus into the page that comes on top. Below a popup, the page keeps its place for later. */
export function useFocus(isTop: boolean) {
  const page = useRef<HTMLElement>(null);
  const focused = useRef<HTMLElement>(null);

  // A page that was covered starts anew, or a field in it would open the keyboard on return.
  useLayoutEffect(() => () => void (focused.current = null), []);

  useLayoutEffect(() => {
    if (!isTop || page.current!.contains(document.activeElement)) return;
    (focused.current ?? page.current!).focus({ preventScroll: true });
  }, [isTop]);

  return {
    ref: page,
    tabIndex: -1,
    onFocus: ({ target }: FocusEvent<HTMLElement>) => void (focused.current = target),
  };
}
