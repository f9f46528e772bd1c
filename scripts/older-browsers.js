import { spawn } from 'node:child_process';
import { installBrowser } from './browser.js';
import { installPackages } from './installPackages.js';
import { fetchChromium, oldest } from './oldChromium.js';
import { findProgram, installSystemPackages } from './systemPackages.js';

await installPackages();
await installBrowser();
// The oldest, unless somebody asks for another one.
const { CHROMIUM: version } = process.env;
process.env.CHROMIUM = await fetchChromium(/^\d+$/.test(version) ? version : oldest);
const missing = [];
if (!findProgram('WebKitWebDriver')) missing.push('webkit2gtk-driver');
if (!findProgram('Xvfb')) missing.push('xvfb');
await installSystemPackages(missing, '');

const { build } = await import('vite');
const { forgetServer } = await import('./forgetServer.js');
forgetServer();
// Nobody sends live events: their cards could lie over what is to be tapped.
process.env.WS_PORT = '0';
await build({ logLevel: 'error', build: { outDir: 'node_modules/.cache/older-browsers' } });

const playwright = ['node_modules/@playwright/test/cli.js', 'test', '--config', 'e2e/older/playwright.config.ts'];
spawn(process.execPath, [...playwright, ...process.argv.slice(2)], { stdio: 'inherit' }).on(
  'close',
  code => (process.exitCode = code ?? 1),
);
