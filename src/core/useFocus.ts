import { type FocusEvent, useLayoutEffect, useRef } from 'react';

/** Moves the focus into the page that comes on top: to where it was, such as the row that led away. */
export function useFocus(isTop: boolean) {
  const page = useRef<HTMLElement>(null);
  const focused = useRef<HTMLElement>(null);

  // On return to a page that was covered, a field would open the keyboard.
  useLayoutEffect(
    () => () => {
      if (focused.current?.matches('input, textarea')) focused.current = null;
    },
    [],
  );

  useLayoutEffect(() => {
    if (!isTop || page.current!.contains(document.activeElement)) return;
    // A row may have gone meanwhile.
    const place = focused.current?.isConnected ? focused.current : page.current!;
    place.focus({ preventScroll: true });
  }, [isTop]);

  return {
    ref: page,
    tabIndex: -1,
    onFocus: ({ target }: FocusEvent<HTMLElement>) => void (focused.current = target),
  };
}
