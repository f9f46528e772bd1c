import { installBrowser } from './browser.js';
import { installPackages } from './installPackages.js';
import { run } from './run.js';

await Promise.all([installPackages(), installBrowser()]);
const { forgetServer } = await import('./forgetServer.js');
forgetServer();

const total = { passed: 0, failed: 0 };

/** Runs one of the npm scripts, and shows what it printed if it fails. */
async function check(script) {
  const { code, output, seconds } = await run('npm', 'run', '--silent', script);
  // Test runners tell how many tests they ran; any other check counts as one.
  const count = word => Number(output.match(new RegExp(`^ *(?:Tests .*?)?(\\d+) ${word}\\b`, 'm'))?.[1] ?? 0);
  const failed = code ? count('failed') || 1 : 0;
  const passed = count('passed') || (code ? 0 : 1);
  total.passed += passed;
  total.failed += failed;
  if (code) console.log(`\n${output.trimEnd()}\n`);
  console.log(`${code ? '✗' : '✓'} ${script.padEnd(9)}${seconds.toFixed(1).padStart(5)} s`);
}

await Promise.all(['types', 'lint', 'unit', 'journeys'].map(check));
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
