import { fileURLToPath } from 'node:url';
import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import type { Rolldown } from 'vite';
import { defineConfig } from 'vitest/config';
import { art } from './art/plugin.ts';
import { olderBrowsers } from './assets/olderBrowsers.ts';
import { appConfig } from './assets/plugin.ts';
import { release } from './assets/release.ts';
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

/** Script files that import one another in a circle may find each other empty as they start. */
const noCircles = {
  name: 'no-circles',
  generateBundle(_: unknown, bundle: Rolldown.OutputBundle) {
    const done = new Set<string>();
    const follow = (file: string, path: readonly string[]) => {
      if (path.includes(file)) throw new Error(`Scripts import in a circle: ${[...path, file].join(' → ')}`);
      const chunk = bundle[file];
      if (done.has(file) || chunk?.type !== 'chunk') return;
      for (const imported of chunk.imports) follow(imported, [...path, file]);
      done.add(file);
    };
    for (const file of Object.keys(bundle)) follow(file, []);
  },
};

const newsTab = 'src/news/home/HomePage.tsx';
const matchTab = 'src/matches/list/MatchTabView.tsx';

/** Names the group of what both of these import, whether directly or not. */
function sharedBy(name: string, one: string, other: string) {
  let reached: readonly ReadonlySet<string>[] | undefined;
  return (id: string, modules: Rolldown.ChunkingContext) => {
    const reach = (id: string, known = new Set<string>()) => {
      if (known.has(id)) return known;
      known.add(id);
      for (const imported of modules.getModuleInfo(id)?.importedIds ?? []) reach(imported, known);
      return known;
    };
    reached ??= [one, other].map(file => reach(fileURLToPath(new URL(file, import.meta.url))));
    return reached.every(known => known.has(id)) ? name : null;
  };
}

export default defineConfig({
  plugins: [react(), tailwindcss(), shortReset, noCircles, olderBrowsers(), appConfig(), release(), art(), backend()],
  define: { __VERSION__: JSON.stringify(app.version) },
  server: {
    port: Number(process.env.PORT ?? 5173),
    host: true,
    strictPort: true,
    // The whole network can ask for files. The last ones sign releases; the others are Vite's own, which this list replaces.
    fs: {
      deny: [
        ...['.env', '.env.*', '*.{crt,pem,key,p12,pfx,cer,der}', '.npmrc', '.yarnrc.yml', '**/.git/**'],
        '*.{keystore,jks}',
      ],
    },
  },
  preview: { port: Number(process.env.PORT ?? 4173), strictPort: true },
  build: {
    // Whatever browser runs the app can preload modules itself.
    modulePreload: {
      polyfill: false,
      // Nor does a page wait for what has long been there. The start has nothing but itself.
      resolveDependencies: (_, files, { hostId, hostType }) => {
        if (hostType === 'html') return files;
        const isStart = /\/(start|shell)-/.test(hostId);
        const there = isStart ? /\/(start|rolldown)-/ : /\/(start|shell|lists|news|matches|routes|rolldown)-/;
        return files.filter(file => !there.test(file));
      },
    },
    rolldownOptions: {
      // The pictures take their time, and whoever builds shall see only what matters.
      checks: { pluginTimings: false },
      output: {
        // What is fetched while the user or the server is waited for is compiled meanwhile, too, and not when it is drawn.
        // The start has no time for that.
        postBanner: ({ name }) => (/^(index|start|shell)/.test(name) ? '' : '//# allFunctionsCalledOnLoad'),
        chunkFileNames: ({ name }) => `assets/${name.split('~')[0]}-[hash].js`,
        codeSplitting: {
          // Few files load faster than dozens, and pack better. A group takes along all that its modules import, except
          // what an earlier one has.
          groups: [
            // Without the entry: it waits for the start, and whoever imported it would wait, too. Nor with what only older
            // browsers load.
            { name: 'start', tags: ['$initial'], test: id => !/(main\.tsx|\.html)$|src\/platform\/older\//.test(id) },
            { name: 'shell', test: 'src/app/shell.ts' },
            // What both tabs need that the app may open on.
            { name: sharedBy('lists', newsTab, matchTab), debugName: 'lists' },
            { name: 'news', test: newsTab },
            { name: 'matches', test: matchTab },
            { name: 'routes', test: 'src/app/routes.ts' },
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
    include: ['{src,backend,art,assets}/**/*.test.{ts,tsx}'],
    setupFiles: 'src/testSetup.ts',
    isolate: false,
    restoreMocks: true,
    unstubGlobals: true,
    sequence: { shuffle: true },
    silent: 'passed-only',
    // As the users have it: without summer time, and away from London, where a date read in the wrong zone would go unnoticed.
    env: { TZ: 'Asia/Shanghai' },
    testTimeout: 120_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 60_000 } },
  },
});
