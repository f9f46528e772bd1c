import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer, text } from 'node:stream/consumers';
import { captchasOf } from './account/Captchas.ts';
import { uploadsOf } from './account/Uploads.ts';
import type { Backend } from './Backend.ts';
import { readAgreement } from './pages/agreements.ts';
import { cashierOf } from './payments/Cashier.ts';
import { captcha } from './pictures/captcha.ts';
import { draw } from './pictures/draw.ts';
import { broadcast } from './video/broadcast.ts';
import { clip } from './video/clip.ts';
import { sendRange } from './video/sendRange.ts';

/** What each stream is made of, and how many seconds it goes on. */
const broadcasts: Readonly<Record<string, readonly [footage: string, seconds: number]>> = {
  '/video/live.webm': ['pitch', 7200],
  '/video/liveCourt.webm': ['court', 7200],
  '/video/short.webm': ['pitch', 8],
  '/video/shortCourt.webm': ['court', 8],
};

/** The videos of the news, by the footage that they are made of. */
const clips: Readonly<Record<string, string>> = {
  '/video/clip.webm': 'pitch',
  '/video/tall.webm': 'upright',
  '/video/clipCourt.webm': 'court',
};
const clipLength = 60;

/** What tests may ask for, by name. */
// biome-ignore lint/suspicious/noExplicitAny: each command knows its wishes
export type Commands = Record<string, (wishes: any) => unknown>;

/** Answers the requests that are for the back end, and leaves the others to `next`. */
export const handle =
  (backend: Backend, commands: Commands) =>
  async (request: IncomingMessage, response: ServerResponse, next: (error?: unknown) => void) => {
    const { pathname, searchParams } = new URL(request.url!, 'http://localhost');
    const send = (type: string, body: string, status = 200) =>
      response.writeHead(status, { 'content-type': `${type}; charset=utf-8` }).end(body);
    try {
      if (request.method === 'POST') {
        const command = /^\/test\/(\w+)$/.exec(pathname)?.[1] ?? '';
        if (Object.hasOwn(commands, command)) {
          const result = commands[command]!(JSON.parse(await text(request)));
          return send('application/json', JSON.stringify(result ?? null));
        }
        if (pathname === '/carrier/token')
          return send('text/plain', backend.world.accounts.verify(await text(request)));
        if (pathname === '/alipay/pay') return send('text/plain', cashierOf(backend.world).pay(await text(request)));
        if (!/^\/(h5|resource)\//.test(pathname)) return next();

        const headers = request.headers as Record<string, string | undefined>;
        const reply = await backend.request({ path: pathname, headers, body: await readBody(request) });
        return send('application/json', reply.body, reply.status);
      }

      if (pathname === '/assets/file/rsa_public_key.pem') return send('text/plain', backend.publicKey);
      const page = readAgreement(pathname);
      if (page) return send('text/html', page);
      if (pathname === '/resource/app-do/kaptcha') {
        const text = captchasOf(backend.world).text(searchParams.get('key') ?? '');
        return text ? send('image/svg+xml', captcha(text)) : send('text/plain', '', 404);
      }
      const upload = uploadsOf(backend.world).find(Number(/^\/uploads\/(\d+)$/.exec(pathname)?.[1]));
      if (upload) {
        response.writeHead(200, { 'content-type': upload.type }).end(Buffer.from(await upload.arrayBuffer()));
        return;
      }
      const stream = broadcasts[pathname];
      if (stream) return void broadcast(...stream).pipe(response.writeHead(200, { 'content-type': 'video/webm' }));
      const footage = clips[pathname];
      if (footage) return void sendRange(request, response, 'video/webm', clip(footage, clipLength));
      const picture = draw(pathname, backend.world);
      if (picture) return send('image/svg+xml', picture);
      next();
    } catch (error) {
      next(error);
    }
  };

async function readBody(request: IncomingMessage) {
  const type = request.headers['content-type'] ?? '';
  if (!type.startsWith('multipart/form-data')) return text(request);
  return new Response(await buffer(request), { headers: { 'content-type': type } }).formData();
}
