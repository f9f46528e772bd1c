import { readFileSync } from 'node:fs';
import { giveUp, run } from './run.js';

const packagesOf = file => JSON.parse(readFileSync(file, 'utf8')).packages;

/** Whether the packages that the lock file names are there; optional ones are made for other machines. */
function areInstalled() {
  try {
    const installed = packagesOf('node_modules/.package-lock.json');
    return Object.entries(packagesOf('package-lock.json')).every(
      ([path, { version, optional }]) => path === '' || (installed[path]?.version ?? (optional && version)) === version,
    );
  } catch {
    return false;
  }
}

/** Installs the npm packages when some are missing or out of date. */
export async function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    giveUp(`Morvane needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
  }
  if (areInstalled()) return;

  console.log('Installing packages …');
  const { code, output } = await run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error');
  if (code) giveUp(`The packages could not be installed:\n${output}`);
}
