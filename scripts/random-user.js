import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';
import { installBrowser } from './browser.js';
import { installPackages } from './installPackages.js';

const { seed, seconds, phones } = parseArgs({
  options: {
    /** Repeats what one user has done. */
    seed: { type: 'string' },
    seconds: { type: 'string', default: '120' },
    phones: { type: 'string', default: '4' },
  },
}).values;

await Promise.all([installPackages(), installBrowser()]);

const { build } = await import('vite');
const { forgetServer } = await import('./forgetServer.js');
forgetServer();
// Errors name the code as it was written.
await build({ logLevel: 'error', build: { minify: false } });

const settings = seed
  ? { SEED: seed, ONCE: '1', PHONES: '1', SECONDS: '900' }
  : { SEED: String(Math.floor(Math.random() * 1e6)), PHONES: phones, SECONDS: seconds };
const config = 'e2e/random/playwright.config.ts';
spawn(process.execPath, ['node_modules/@playwright/test/cli.js', 'test', '--config', config], {
  stdio: 'inherit',
  env: { ...process.env, ...settings },
}).on('close', code => (process.exitCode = code ?? 1));
