import { installTools, pages } from '../android/make/tools.js';
import { installBrowser } from './browser.js';
import { installPackages } from './installPackages.js';

await installPackages();
await installBrowser();
await installTools();

const { build, loadEnv } = await import('vite');
const { makePackage } = await import('../android/make/package.js');
const { testShell } = await import('../android/test/shell.js');

const buildPages = () => build({ build: { outDir: pages, emptyOutDir: true }, logLevel: 'error' });

const settings = loadEnv('production', '.', ['VITE_', 'ANDROID_']);
await buildPages();
const path = await makePackage(settings);
if (settings.VITE_API_URL) {
  // The test plays with the local back end alone.
  for (const name of Object.keys(settings)) process.env[name] = '';
  await buildPages();
}
await testShell();

console.log(`The package is ready, and has passed its test. With a phone at the USB port:

  adb install -r ${path}`);
if (!settings.VITE_API_URL) {
  console.log(`  adb reverse tcp:5173 tcp:5173   # lets it reach the local back end
  adb reverse tcp:8001 tcp:8001
  npm start`);
}
