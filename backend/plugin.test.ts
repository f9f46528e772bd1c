import { createServer } from 'vite';
import { expect, test } from 'vitest';
import { backend } from './plugin.ts';

test('the app looks for the live events where the back end sends them', async () => {
  const server = await createServer({
    configFile: false,
    plugins: [backend({ socketPort: 8333 })],
    server: { middlewareMode: true, ws: false, watch: null },
    optimizeDeps: { noDiscovery: true },
    logLevel: 'error',
  });
  const { settings } = await server.ssrLoadModule('/src/platform/settings.ts');
  await server.close();
  expect(settings.eventPort).toBe('8333');
});
