import type { Page } from '@playwright/test';
import { WebSocket } from 'ws';

/**
 * The built app expects live events on a fixed port, but the back end of each worker has one of its own. Without a port
 * the app hears nothing.
 */
export const forwardEvents = (page: Page, port: number | null) =>
  page.routeWebSocket(/\/websocket\?/, socket => {
    if (port === null) return;
    const server = new WebSocket(Object.assign(new URL(socket.url()), { port }));
    server.on('message', frame => socket.send(String(frame)));
    server.on('close', () => socket.close());
    socket.onClose(() => server.terminate());
  });
