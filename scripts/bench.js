import { installBrowser } from './browser.js';
import { installPackages } from './installPackages.js';

await Promise.all([installPackages(), installBrowser()]);

const { build, runnerImport } = await import('vite');
await build({ logLevel: 'warn' });
await build({ configFile: 'kit/vite.config.ts', logLevel: 'warn' });
await runnerImport(new URL('../bench/bench.ts', import.meta.url).pathname);
