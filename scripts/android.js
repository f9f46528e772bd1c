import { rmSync } from 'node:fs';
import { installTools, pages } from '../android/make/tools.js';
import { fetchNamed, installBrowser } from './browser.js';
import { installPackages } from './installPackages.js';

await installPackages();
await installBrowser();
await fetchNamed();
await installTools();

const { build, loadEnv } = await import('vite');
const { makePackage } = await import('../android/make/package.js');
const { forgetServer } = await import('./forgetServer.js');
const { testShell } = await import('../android/test/shell.js');

async function buildPages(isLocal) {
  // Whoever builds for a server of their own hears what the release lacks.
  await build({ build: { outDir: pages, emptyOutDir: true }, logLevel: isLocal ? 'error' : 'warn' });
  // The local back end has another key at each start.
  if (isLocal) rmSync(`${pages}/assets/file/rsa_public_key.pem`, { force: true });
}

const settings = loadEnv('production', '.', ['VITE_', 'ANDROID_']);
await buildPages(!settings.VITE_API_URL);
const path = await makePackage(settings);
if (settings.VITE_API_URL) {
  forgetServer();
  await buildPages(true);
}
await testShell();

console.log(`The package is ready, and has passed its test. With a phone at the USB port:

  adb install -r ${path}`);
if (settings.VITE_API_URL) {
  if (!settings.ANDROID_KEY)
    console.log('\nWithout ANDROID_KEY it is no release, and a phone takes none in its place.');
} else {
  console.log(`  adb reverse tcp:5173 tcp:5173   # lets it reach the local back end
  adb reverse tcp:8001 tcp:8001
  npm start`);
}
