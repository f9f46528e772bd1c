import { spawn } from 'node:child_process';
import { stripVTControlCharacters } from 'node:util';

/** Runs a command and gives its exit code, its output as plain text and how many seconds it took. */
export function run(command, ...args) {
  const start = performance.now();
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, { stdio: ['inherit', 'pipe', 'pipe'], shell: process.platform === 'win32' });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', text => (output += stripVTControlCharacters(text)));
    }
    child.on('error', reject);
    child.on('close', code => resolve({ code, output, seconds: (performance.now() - start) / 1000 }));
  });
}

/** Ends the script with a message for the person who started it. */
export function giveUp(message) {
  console.error(`\n${message.trim()}\n`);
  process.exit(1);
}
