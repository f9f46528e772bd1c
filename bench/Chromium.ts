import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { WebSocket } from 'ws';
import { findBrowser } from '../scripts/browser.js';

// biome-ignore lint/suspicious/noExplicitAny: the browser's protocol has hundreds of messages
type Message = any;

const flags = (eventPort: number) => [
  '--headless',
  '--remote-debugging-port=0',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  // The app expects the live events on the usual port.
  `--host-resolver-rules=MAP localhost:8001 localhost:${eventPort}`,
  // Chromium does not start as root otherwise.
  ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
];

/**
 * Starts a browser and gives what talks to it by its own protocol. A test library would listen to the network, and that
 * costs a page more time than drawing a list.
 */
export async function startChromium(eventPort: number) {
  const profile = mkdtempSync(join(tmpdir(), 'morvane-bench-'));
  const browser = spawn(findBrowser()!, [...flags(eventPort), `--user-data-dir=${profile}`], {
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  let output = '';
  let address: string | undefined;
  for await (const text of browser.stderr) {
    address = /ws:\S+/.exec((output += text))?.[0];
    if (address) break;
  }
  if (!address) throw new Error(`Chromium does not start:\n${output}`);

  const socket = new WebSocket(address);
  await once(socket, 'open');
  const waiting = new Map<number, (message: Message) => void>();
  const listeners = new Set<(message: Message) => void>();
  socket.on('message', text => {
    const message = JSON.parse(String(text));
    waiting.get(message.id)?.(message);
    if (message.method) for (const listener of listeners) listener(message);
  });

  let count = 0;
  return {
    async send(method: string, params: object = {}, sessionId?: string) {
      const id = ++count;
      socket.send(JSON.stringify({ id, method, params, sessionId }));
      const { error, result } = await new Promise<Message>(resolve => waiting.set(id, resolve));
      waiting.delete(id);
      if (error) throw new Error(`${method}: ${error.message}`);
      return result;
    },
    listeners,
    async close() {
      const closed = once(browser, 'close');
      await this.send('Browser.close');
      await closed;
      rmSync(profile, { recursive: true, force: true });
    },
  };
}

export type Chromium = Awaited<ReturnType<typeof startChromium>>;
