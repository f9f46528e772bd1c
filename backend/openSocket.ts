import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import type { Backend } from './Backend.ts';

/** Sends the live events to everybody who connects to "/websocket". The app goes on without them if the port is taken. */
export function openSocket({ events }: Backend, port: number, log: (text: string) => void) {
  const server = new WebSocketServer({ port, path: '/websocket' });
  server.on('error', error => log(`no live events: ${error.message}`));
  const unsubscribe = events.subscribe(message => {
    for (const client of server.clients) client.send(JSON.stringify(message));
  });
  return {
    /** The port that is in use, once it is open. */
    get port() {
      return (server.address() as AddressInfo | null)?.port ?? null;
    },
    close() {
      unsubscribe();
      for (const client of server.clients) client.terminate();
      server.close();
    },
  };
}
