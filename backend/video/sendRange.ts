import type { IncomingMessage, ServerResponse } from 'node:http';

/** Sends a file, or the part of it that is asked for: players can only seek where they get parts. */
export function sendRange({ headers }: IncomingMessage, response: ServerResponse, type: string, file: Buffer) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(headers.range ?? '') ?? [];
  const common = { 'content-type': type, 'accept-ranges': 'bytes' };
  if (!from) return response.writeHead(200, { ...common, 'content-length': file.length }).end(file);
  const [start, end] = [Number(from), Math.min(to ? Number(to) : file.length - 1, file.length - 1)];
  if (start > end) return response.writeHead(416, { 'content-range': `bytes */${file.length}` }).end();
  const part = { 'content-range': `bytes ${start}-${end}/${file.length}`, 'content-length': end - start + 1 };
  return response.writeHead(206, { ...common, ...part }).end(file.subarray(start, end + 1));
}
