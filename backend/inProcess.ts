import { http } from '../src/platform/http.ts';
import { readBody } from '../src/platform/readBody.ts';
import { RequestCipher } from '../src/server/RequestCipher.ts';
import { readPublicKey } from '../src/server/readPublicKey.ts';
import { Backend, type BackendOptions } from './Backend.ts';

/** Lets a new back end answer the app's calls without a network. A silent one makes them fail after their time. */
export function answerInProcess(options?: BackendOptions) {
  const backend = new Backend(options);
  RequestCipher.encrypter = readPublicKey(backend.publicKey);
  http.post = ({ url, headers, body, known, onFirst, receive }) =>
    new Promise((resolve, reject) => {
      const lowerCase = Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]);
      const request = { path: new URL(url).pathname, headers: Object.fromEntries(lowerCase), body };
      const showFirst = onFirst && (async (rows: unknown[]) => onFirst(rows));
      const timer = setTimeout(() => reject(new Error(`${request.path}: time-out`)), receive);
      backend
        .request(request)
        .then(async ({ status, body }) => resolve({ status, body: await readBody(body, { known, showFirst }) }), reject)
        .finally(() => clearTimeout(timer));
    });
  return backend;
}
