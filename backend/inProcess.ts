import { http } from '../src/platform/http.ts';
import { readBody } from '../src/platform/readBody.ts';
import { RequestCipher, readPublicKey } from '../src/server/RequestCipher.ts';
import { Backend, type BackendOptions } from './Backend.ts';

/** Lets a new back end answer the app's calls without a network. A silent one makes them fail after their time. */
export function answerInProcess(options?: BackendOptions) {
  const backend = new Backend(options);
  RequestCipher.encrypter = readPublicKey(backend.publicKey);
  http.post = ({ url, headers, body, known, receive }) =>
    new Promise((resolve, reject) => {
      const lowerCase = Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]);
      const request = { path: new URL(url).pathname, headers: Object.fromEntries(lowerCase), body };
      const timer = setTimeout(() => reject(new Error(`${request.path}: time-out`)), receive);
      backend
        .request(request)
        .then(({ status, body }) => resolve({ status, body: readBody(body, known) }), reject)
        .finally(() => clearTimeout(timer));
    });
  return backend;
}
