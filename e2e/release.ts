import { generateKeyPairSync } from 'node:crypto';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { CDPSession, Page } from '@playwright/test';
import { build, loadConfigFromFile, type Plugin } from 'vite';
import { helpOldBrowser } from './driver/helpOldBrowser.js';
import { tap } from './driver/tap.ts';
import { test as journey } from './driver.ts';

const server = 'https://api.example.com';
const folder = 'node_modules/.cache/release';

/** Builds the app as for a real server, but without the pictures, which the other build has. */
async function buildRelease() {
  const publicDir = join(folder, 'public');
  mkdirSync(join(publicDir, 'assets/file'), { recursive: true });
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  const key = publicKey.export({ type: 'spki', format: 'pem' });
  writeFileSync(join(publicDir, 'assets/file/rsa_public_key.pem'), key);
  const { config } = (await loadConfigFromFile({ command: 'build', mode: 'production' }))!;
  // Operators write addresses as they like.
  Object.assign(process.env, { VITE_API_URL: 'https://API.example.com:443', VITE_WEB_HOSTS: 'www.example.com' });
  await build({
    ...config,
    configFile: false,
    envDir: folder,
    publicDir,
    plugins: (config.plugins!.flat() as Plugin[]).filter(plugin => plugin.name !== 'art'),
    build: { ...config.build, outDir: join(folder, 'app'), emptyOutDir: true },
    logLevel: 'error',
  });
  // Whatever starts from here plays with the local back end.
  Object.assign(process.env, { VITE_API_URL: '', VITE_WEB_HOSTS: '' });
}

/** The app as a phone shows it: built for a real server, and at the address of that server. */
class Release {
  /** What other hosts answer, and the server itself, by how their addresses begin. */
  readonly web: Record<string, string> = {};
  #inspector: CDPSession | undefined;

  /** The local back end plays the server. */
  constructor(
    readonly page: Page,
    private readonly backend: string,
  ) {}

  /** Opens the app, and taps an ad of its server that leads to this address or jump. */
  async openAd(href: string) {
    await this.#command('offer', ['matchesFirst', 'floatAd']);
    await this.#command('trouble', { path: '/resource/app-do/list', always: true, row: { href } });
    await this.page.goto(server);
    await tap(this.page.getByRole('button', { name: '新人礼包', exact: true }));
  }

  /** Opens the app, which its server lets start with a web page of others: it stands at `https://localhost`. */
  async openStartPage() {
    await this.#command('offer', ['startPage']);
    await this.page.goto(server);
    await tap(this.page.getByRole('button', { name: '跳过' }));
  }

  /** Reads something in the page. What Playwright does there counts as a touch; this doesn't. */
  async watch(expression: string) {
    this.#inspector ??= await this.page.context().newCDPSession(this.page);
    return (await this.#inspector.send('Runtime.evaluate', { expression })).result.value;
  }

  /** Answers all that the app and its web pages ask for. */
  async connect() {
    const context = this.page.context();
    await context.routeWebSocket(/./, () => {});
    await context.route('**', async route => {
      const address = route.request().url();
      const start = Object.keys(this.web).find(start => address.startsWith(start));
      if (start) return route.fulfill({ contentType: 'text/html; charset=utf-8', body: this.web[start]! });
      const { origin, pathname } = new URL(address);
      if (origin !== server) return route.abort();
      const path = join(folder, 'app', pathname === '/' ? 'index.html' : pathname);
      // The server's key is another one at each start.
      if (existsSync(path) && !path.endsWith('.pem')) return route.fulfill({ path });
      return route.fulfill({ response: await route.fetch({ url: new URL(pathname, this.backend).href }) });
    });
  }

  #command(name: string, wishes: unknown) {
    return fetch(`${this.backend}test/${name}`, { method: 'POST', body: JSON.stringify(wishes) });
  }
}

/** Hands journeys a release in place of the app. */
export const test = journey.extend<{ release: Release }, { isBuilt: boolean }>({
  viewport: { width: 390, height: 844 },
  storageState: {
    cookies: [],
    origins: [{ origin: server, localStorage: [{ name: 'morvane.agreePrivacy', value: 'true' }] }],
  },

  isBuilt: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures here
    async ({}, use) => {
      await buildRelease();
      await use(true);
    },
    { scope: 'worker' },
  ],

  release: async ({ isBuilt: _, server, page }, use) => {
    const release = new Release(page, server.resolvedUrls!.local[0]!);
    await helpOldBrowser(page);
    await release.connect();
    await use(release);
    // What is on its way may end unheard.
    await page.context().unrouteAll({ behavior: 'ignoreErrors' });
  },
});
