import { fileURLToPath } from 'node:url';
import { mergeConfig } from 'vite';
import app from '../vite.config.ts';

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url));

/** Serves the kit page with everything that the app is built with. */
export default mergeConfig(app, {
  root: path('.'),
  publicDir: path('../public'),
  cacheDir: path('../node_modules/.vite/kit'),
  // Finds the packages that load on demand, too: one found later would reload the page.
  optimizeDeps: { entries: ['*.tsx', '../src/**/*.{ts,tsx}', '!../src/**/*.test.ts'] },
  build: { rollupOptions: { input: [path('index.html'), path('web.html')] } },
  server: { port: Number(process.env.PORT ?? 5174) },
});
