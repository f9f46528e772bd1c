import type { ReactNode } from 'react';
import { createAppRoot } from '../core/createAppRoot';
import { pages } from '../core/pages';

/** How long a screen takes to move out, in milliseconds. */
const motion = 300;

/**
 * Lays a screen of the phone over the whole app, which gets no touches meanwhile. Gives what ends that; the screen then
 * has the time to move out.
 */
export function coverApp(screen: ReactNode, onBack: () => void) {
  const app = document.getElementById('app')!;
  const frame = document.createElement('div');
  const root = createAppRoot(frame);
  document.body.append(frame);
  app.inert = true;
  pages.takeBack = onBack;
  root.render(screen);

  return () => {
    app.inert = false;
    pages.takeBack = null;
    setTimeout(() => {
      root.unmount();
      frame.remove();
    }, motion);
  };
}
