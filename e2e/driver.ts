import { test as base } from '@playwright/test';
import { type PreviewServer, preview } from 'vite';
import { App } from './driver/App.ts';

/** The journeys' own `test`: it hands them the built app, and fails them on any error that they did not expect. */
export const test = base.extend<{ app: App }, { server: PreviewServer }>({
  // Each worker has a server and a world of its own.
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures here
    async ({}, use) => {
      Object.assign(process.env, { MORVANE_TEST: '1', WS_PORT: '0' });
      const server = await preview({ preview: { port: 0 }, logLevel: 'error' });
      await use(server);
      await server.close();
    },
    { scope: 'worker' },
  ],

  app: async ({ server, browser }, use, testInfo) => {
    const app = new App(server.resolvedUrls!.local[0]!, browser, testInfo);
    await use(app);
    await app.close();
  },
});
