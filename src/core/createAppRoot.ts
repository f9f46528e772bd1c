import { createRoot, type RootOptions } from 'react-dom/client';

type Listening = [listener: EventListener, options?: boolean | AddEventListenerOptions];

/**
 * React listens to all events there are. Where anybody listens to the turns of animations, the browser draws the page again
 * for each of them, such as for every minute that blinks. The app needs none.
 */
export function createAppRoot(element: HTMLElement, options?: RootOptions) {
  const listen = element.addEventListener;
  element.addEventListener = (type: string, ...listening: Listening) => {
    if (type !== 'animationiteration') listen.call(element, type, ...listening);
  };
  return createRoot(element, options);
}
