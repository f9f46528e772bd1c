import { once } from 'node:events';
import { expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { Backend } from './Backend.ts';
import { openSocket } from './openSocket.ts';

test('sends events to whoever connects, and only logs that its port is taken', async () => {
  const backend = new Backend();
  const log = vi.fn();
  const socket = openSocket(backend, 0, log);
  await vi.waitUntil(() => socket.port);
  const second = openSocket(backend, socket.port!, log);
  await vi.waitFor(() => expect(log).toHaveBeenCalledWith(expect.stringContaining('EADDRINUSE')));

  const client = new WebSocket(`ws://localhost:${socket.port}/websocket?userId=`);
  await once(client, 'open');
  const message = once(client, 'message');
  backend.events.send({ eventType: 8203 });
  expect(String((await message)[0])).toBe('{"eventType":8203}');

  second.close();
  socket.close();
});
