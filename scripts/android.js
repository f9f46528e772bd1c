import { installTools } from '../android/make/tools.js';
import { installBrowser } from './browser.js';
import { installPackages } from './installPackages.js';

await installPackages();
await installBrowser();
await installTools();

const { build, loadEnv } = await import('vite');
const { makePackage } = await import('../android/make/package.js');
const { testShell } = await import('../android/test/shell.js');

await build({ logLevel: 'error' });
const path = await makePackage(loadEnv('production', '.', ['VITE_', 'ANDROID_']));
await testShell();
console.log(`${path} is ready, and its shell has passed its test. With a phone at the USB port:

  adb install -r ${path}`);
