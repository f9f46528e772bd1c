import { fileURLToPath } from 'node:url';
import { installBrowser } from './browser.js';
import { installPackages } from './installPackages.js';

await Promise.all([installPackages(), installBrowser()]);

const { build, runnerImport } = await import('vite');
const { forgetServer } = await import('./forgetServer.js');
forgetServer();
await build({ logLevel: 'warn' });
await build({ configFile: 'kit/vite.config.ts', logLevel: 'warn' });
await runnerImport(fileURLToPath(new URL('../bench/bench.ts', import.meta.url)));
