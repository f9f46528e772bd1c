import { type FocusEvent, useLayoutEffect, useRef } from 'react';

/** Moves the focus into the page that comes on top: to where it was, such as the row that led away. */
export function useFocus(isTop: boolean) {
  const page = useRef<HTMLElement>(null);
  const focused = useRef<HTMLElement>(null);
  /** Whether the user has come there by keyboard, and saw so. */
  const isMarked = useRef(false);

  // On return to a page that was covered, a field would open the keyboard.
  useLayoutEffect(
    () => () => {
      if (focused.current?.matches('input, textarea')) focused.current = null;
    },
    [],
  );

  useLayoutEffect(() => {
    if (!isTop || page.current!.contains(document.activeElement)) return;
    const place = focused.current;
    const wasMarked = isMarked.current;
    place?.focus({ preventScroll: true });
    // A row may have gone meanwhile, or its tab.
    if (!place || document.activeElement !== place) page.current!.focus({ preventScroll: true });
    else if (!wasMarked) unmark(place);
    isMarked.current = wasMarked;
  }, [isTop]);

  return {
    ref: page,
    tabIndex: -1,
    onFocus({ target }: FocusEvent<HTMLElement>) {
      focused.current = target;
      isMarked.current = target.matches(':focus-visible');
    },
  };
}

/** Takes the frame off that the browser puts around what gets the focus after somebody has typed elsewhere. */
function unmark(element: HTMLElement) {
  element.style.outline = 'none';
  element.addEventListener('blur', () => element.style.removeProperty('outline'), { once: true });
}
