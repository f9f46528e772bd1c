import { constants, publicEncrypt } from 'node:crypto';
import type { Backend } from './Backend.ts';

/** Sends a call as the app does: cut into chunks of 117 bytes, each encrypted. */
export async function call(backend: Backend, uri: string, params?: unknown, token?: string) {
  const bytes = Buffer.from(JSON.stringify({ uri, d: params === undefined ? {} : { d: params } }));
  const key = { key: backend.publicKey, padding: constants.RSA_PKCS1_PADDING };
  const blocks = Array.from({ length: Math.ceil(bytes.length / 117) }, (_, i) =>
    publicEncrypt(key, bytes.subarray(i * 117, (i + 1) * 117)),
  );
  const body = JSON.stringify({ m: Buffer.concat(blocks).toString('base64') });
  const reply = await backend.request({ path: '/h5/app/common', headers: { authorization: token }, body });
  return reply.status === 200 ? JSON.parse(reply.body) : reply;
}
