import { spawn } from 'node:child_process';
import { fetchNamed } from './browser.js';
import { forgetServer } from './forgetServer.js';

// Runs a tool of an npm script with the local back end.
forgetServer();
await fetchNamed();
const [tool, ...args] = process.argv.slice(2);
spawn(tool, args, { stdio: 'inherit', shell: process.platform === 'win32' }).on(
  'close',
  code => (process.exitCode = code ?? 1),
);
