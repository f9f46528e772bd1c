import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { art } from './art/plugin.ts';
import { appConfig } from './assets/plugin.ts';
import { backend } from './backend/plugin.ts';
import app from './package.json' with { type: 'json' };

/**
 * The reset of Tailwind names the `::before` and `::after` of all elements. For each element that is drawn, the browser would
 * then work out the styles of both, although hardly any has one.
 */
const shortReset = {
  name: 'short-reset',
  transform: (code: string, id: string) =>
    id.endsWith('.css') ? code.replace(/\*,\s*::?after,\s*::?before,/, '*,') : undefined,
};

export default defineConfig({
  plugins: [react(), tailwindcss(), shortReset, appConfig(), art(), backend()],
  define: { __VERSION__: JSON.stringify(app.version) },
  server: { port: Number(process.env.PORT ?? 5173), host: true, strictPort: true },
  preview: { port: Number(process.env.PORT ?? 4173), strictPort: true },
  build: {
    // Whatever browser runs the app can preload modules itself.
    modulePreload: {
      polyfill: false,
      // Nor does a page wait for what has long been there.
      resolveDependencies: (_, files, { hostType }) =>
        hostType === 'js' ? files.filter(file => !/\/(start|shell|matches|rolldown-runtime)-/.test(file)) : files,
    },
    rolldownOptions: {
      output: {
        // What is fetched ahead is compiled ahead, too, and not while a page opens. The start has no time for that.
        postBanner: ({ name }) => (/^(index|start|shell|matches)/.test(name) ? '' : '//# allFunctionsCalledOnLoad'),
        chunkFileNames: ({ name }) => `assets/${name.split('~')[0]}-[hash].js`,
        codeSplitting: {
          // Few files load faster than dozens, and pack better. A group takes along all that its modules import, except
          // what an earlier one has.
          groups: [
            // Without the entry: it waits for the start, and whoever imported it would wait, too.
            { name: 'start', tags: ['$initial'], test: id => !/(main\.tsx|\.html)$/.test(id) },
            { name: 'shell', test: 'src/app/shell.ts' },
            { name: 'matches', test: 'src/matches/list/MatchTabView.tsx' },
            // What pages share: the lower layers in one piece, and the rooms by the pages that need them.
            { name: 'kit', test: /src\/(core|platform|server|kit)\//, minShareCount: 2 },
            // Small pieces stay apart: merged ones may import one another in a circle, and find each other empty.
            { name: 'shared', minShareCount: 2, entriesAware: true },
          ],
        },
      },
    },
  },
  // Long enough for a busy machine: what is right doesn't wait.
  test: {
    include: ['{src,backend,art}/**/*.test.{ts,tsx}'],
    setupFiles: 'src/testSetup.ts',
    restoreMocks: true,
    unstubGlobals: true,
    sequence: { shuffle: true },
    silent: 'passed-only',
    testTimeout: 30_000,
  },
});
