import { type MouseEvent, type TouchEvent, useRef } from 'react';

const delay = 500;

/** How far the finger may stray. */
const slop = 10;

/** The handlers of an element that answers a long press. */
export function useLongPress(onPress: () => void) {
  const press = useRef({ timer: 0, x: 0, y: 0, done: false });
  const cancel = () => clearTimeout(press.current.timer);
  return {
    onTouchStart({ touches }: TouchEvent) {
      cancel();
      const { clientX: x, clientY: y } = touches[0]!;
      const timer = window.setTimeout(() => {
        press.current.done = true;
        onPress();
      }, delay);
      press.current = { timer, x, y, done: false };
      if (touches.length > 1) cancel();
    },
    onTouchMove({ touches }: TouchEvent) {
      const { clientX, clientY } = touches[0]!;
      if (Math.hypot(clientX - press.current.x, clientY - press.current.y) > slop) cancel();
    },
    onTouchEnd(event: TouchEvent) {
      cancel();
      // The release is no tap on what the press has opened.
      if (press.current.done) event.preventDefault();
    },
    onTouchCancel: cancel,
    // The browser has a menu of its own for pictures and links.
    onContextMenu: (event: MouseEvent) => event.preventDefault(),
  };
}
