import { type Screen, size } from './Screen.ts';
import { startDriver } from './startDriver.ts';

/** Plays Safari up to version 18. Without the bars of its window, the page has all of it. */
const args = ['--automation', '--full-screen', '--features=-ScrollDrivenAnimations'];

let driver: ReturnType<typeof startDriver> | undefined;

/** Opens WebKit, and speaks WebDriver with it: https://www.w3.org/TR/webdriver2/ */
export async function openWebKit(): Promise<Screen> {
  const ask = await (driver ??= startDriver());
  const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': { args } } };
  const { sessionId } = await ask<{ sessionId: string }>('POST', '/session', { capabilities });
  const session = `/session/${sessionId}`;
  const act = (type: string, ...actions: object[]) =>
    ask<void>('POST', `${session}/actions`, { actions: [{ type, id: type, actions }] });
  const enter = (id: number | null) => ask('POST', `${session}/frame`, { id });
  await ask('POST', `${session}/window/rect`, size);

  return {
    open: url => ask('POST', `${session}/url`, { url }),
    async run(look, wish, isInside = false) {
      if (isInside) await enter(0);
      try {
        return await ask('POST', `${session}/execute/sync`, { script: `return (${look})(...arguments)`, args: [wish] });
      } finally {
        if (isInside) await enter(null);
      }
    },
    tap: (x, y) =>
      act(
        'pointer',
        { type: 'pointerMove', x: Math.round(x), y: Math.round(y) },
        { type: 'pointerDown', button: 0 },
        { type: 'pointerUp', button: 0 },
      ),
    scroll: (x, y, deltaY) => act('wheel', { type: 'scroll', x: Math.round(x), y: Math.round(y), deltaX: 0, deltaY }),
    picture: async () => Buffer.from(await ask<string>('GET', `${session}/screenshot`), 'base64'),
    close: () => ask('DELETE', session),
  };
}
