import { readFileSync, writeFileSync } from 'node:fs';
import { test as base, expect } from '@playwright/test';
import { type Plugin, preview } from 'vite';
import { openChromium } from './openChromium.ts';
import { openWebKit } from './openWebKit.ts';
import { prepare } from './prepare.ts';
import { User } from './User.ts';

const outDir = 'node_modules/.cache/older-browsers';

/** Each loses the first reply to an address like this. */
const lost = new Set<RegExp>();

/** Loses what shall get lost, and runs `prepare` in the page of the app: WebDriver knows no way to do so. */
const preparing: Plugin = {
  name: 'prepare',
  configurePreviewServer: ({ middlewares }) =>
    void middlewares.use((request, response, next) => {
      const { pathname, searchParams } = new URL(request.url!, 'http://localhost');
      // A connection that breaks off some browsers try again by themselves.
      for (const like of lost) if (like.test(pathname) && lost.delete(like)) return void response.writeHead(503).end();
      if (pathname !== '/') return next();
      const page = readFileSync(`${outDir}/index.html`, 'utf8');
      response.setHeader('content-type', 'text/html');
      response.end(page.replace('<head>', `<head><script>(${prepare})(${searchParams.get('phone')})</script>`));
    }),
};

/** Hands a road somebody with a phone, and fails it on any error in the page. */
export const test = base.extend<{ user: User }, { address: string }>({
  address: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures here
    async ({}, use) => {
      process.env.MORVANE_TEST = '1';
      const server = await preview({
        plugins: [preparing],
        preview: { port: 0 },
        build: { outDir },
        logLevel: 'error',
      });
      await use(server.resolvedUrls!.local[0]!);
      await server.close();
    },
    { scope: 'worker' },
  ],

  user: async ({ address }, use, info) => {
    const screen = await (info.project.name === 'WebKit' ? openWebKit : openChromium)();
    const user = new User(screen, address, lost);
    await user.begin();
    await use(user);
    const faults = await screen.run(() => sessionStorage.getItem('faults'), null);
    writeFileSync(info.outputPath('screen.png'), await screen.picture());
    await screen.close();
    expect(faults, 'errors in the page').toBeNull();
  },
});
