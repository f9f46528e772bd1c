import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { settings } from '../platform/settings';
import { LocalStore } from './LocalStore';
import { LoginAuth } from './LoginAuth';
import { WsConnection } from './WsConnection';
import { WsHub } from './WsHub';

/** As in a browser, where an error that nobody listens for ends nothing. */
class BrowserSocket extends WebSocket {
  constructor(url: string) {
    super(url);
    this.on('error', () => {});
  }
}

let server: WebSocketServer;
let visitors: string[];
const { connect } = WsConnection.prototype;
const connections = new Set<WsConnection>();

beforeEach(async () => {
  vi.stubGlobal('WebSocket', BrowserSocket);
  server = new WebSocketServer({ port: 0, path: '/websocket' });
  await new Promise(resolve => server.once('listening', resolve));
  settings.eventPort = String((server.address() as { port: number }).port);
  LocalStore.baseUrl = 'http://localhost:5173/';
  visitors = [];
  vi.spyOn(WsConnection.prototype, 'connect').mockImplementation(function (this: WsConnection) {
    connections.add(this);
    connect.call(this);
  });
  server.on('connection', (_, { url }) => visitors.push(new URL(url!, 'http://localhost').search));
});

afterEach(() => {
  // They would go on trying when the test is over.
  for (const connection of connections) connection.close();
  for (const client of server.clients) client.terminate();
  server.close();
});

const visits = (...expected: string[]) => vi.waitFor(() => expect(visitors).toEqual(expected));
const logIn = (userId: string) => (LocalStore.loginAuth = new LoginAuth({ userId }));

test('connects once for each user and hands on what the server tells', async () => {
  WsHub.reconnect();
  WsHub.reconnect();
  await visits('?userId=');
  logIn('7 & 8');
  WsHub.reconnect();
  await visits('?userId=', '?userId=7%20%26%208');
  await vi.waitFor(() => expect(server.clients.size).toBe(1));

  const messages: unknown[] = [];
  const listening = new AbortController();
  WsHub.all.listen(message => messages.push(message), listening.signal);
  for (const frame of ['[1]', 'hello', '5', 'null', '{"eventType":8201}']) {
    for (const client of server.clients) client.send(frame);
  }
  await vi.waitFor(() => expect(messages).toEqual([{ eventType: 8201 }]));
  listening.abort();
});

/** Nobody waits for the next try. */
function hurry() {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  vi.setTimerTickMode('nextTimerAsync');
}

test('gives up after three reconnects until it is asked again', async () => {
  hurry();
  server.on('connection', client => client.terminate());
  logIn('9');
  WsHub.reconnect();
  const givesUp = vi.spyOn(WsConnection.prototype, 'close');
  await vi.waitFor(() => expect(givesUp).toHaveBeenCalled());
  await visits(...Array(4).fill('?userId=9'));
  WsHub.reconnect();
  await visits(...Array(8).fill('?userId=9'));
});
