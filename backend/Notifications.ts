import type { IncomingMessage, ServerResponse } from 'node:http';
import { json } from 'node:stream/consumers';
import { notifyPage } from './pages/notify.ts';

export interface Notification {
  title: string;
  body: string;
  /** Where it leads: a web address or a route. */
  path: string;
  arguments?: string;
  params?: Readonly<Record<string, string>>;
}

/** Sends notifications to the browsers in which the app is open. On the page "/notify" people send them by hand. */
export class Notifications {
  readonly #browsers = new Set<ServerResponse>();

  /** Tells how many browsers it has reached. */
  send({ title, body, params, ...payload }: Notification) {
    const extraMap = JSON.stringify({ ...payload, ...(params && { params: JSON.stringify(params) }) });
    for (const browser of this.#browsers) browser.write(`data: ${JSON.stringify({ title, body, extraMap })}\n\n`);
    return this.#browsers.size;
  }

  readonly handle = async (request: IncomingMessage, response: ServerResponse, next: (error?: unknown) => void) => {
    const { pathname } = new URL(request.url!, 'http://localhost');
    if (pathname === '/notifications') return this.#connect(response);
    if (pathname !== '/notify') return next();
    if (request.method !== 'POST')
      return response.setHeader('content-type', 'text/html; charset=utf-8').end(notifyPage);
    // Other web sites can't send this type here.
    if (request.headers['content-type'] !== 'application/json') return response.writeHead(415).end();
    try {
      response.end(String(this.send((await json(request)) as Notification)));
    } catch (error) {
      next(error);
    }
  };

  #connect(browser: ServerResponse) {
    browser.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' }).flushHeaders();
    this.#browsers.add(browser);
    browser.on('close', () => this.#browsers.delete(browser));
  }
}
