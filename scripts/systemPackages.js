import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { giveUp, run } from './run.js';

/** The first of these programs that is on the path. */
export const findProgram = (...programs) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => programs.map(program => join(folder, program)))
    .find(existsSync);

/** Installs packages of Debian; elsewhere it tells what is missing. */
export async function installSystemPackages(missing, advice) {
  if (!missing.length) return;
  const wanted = missing.join(', ');
  const sudo = process.getuid?.() === 0 ? [] : ['sudo'];
  if (!findProgram('apt-get') || (sudo.length && !findProgram('sudo'))) giveUp(`Please install ${wanted}${advice}.`);

  console.log(`Installing ${wanted} …`);
  for (const args of [['update'], ['install', '-y', '--no-install-recommends', ...missing]]) {
    const [command, ...rest] = [...sudo, 'apt-get', '-q', ...args];
    const { code, output } = await run(command, ...rest);
    if (code) giveUp(`${wanted} could not be installed:\n${output}`);
  }
}
