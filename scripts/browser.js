import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { giveUp, run } from './run.js';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const find = (...programs) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => programs.map(program => join(folder, program)))
    .find(existsSync);

/** The Chromium that tests drive: the one that the setting CHROMIUM names, or the one on the path. */
export const findBrowser = () => process.env.CHROMIUM || find(...names);

/** Only a bare Linux comes without one. */
const hasChineseFont = async () =>
  process.platform !== 'linux' || (find('fc-list') && (await run('fc-list', ':lang=zh')).output.trim() !== '');

/** Installs Chromium and a Chinese font from the system's packages when they are missing. */
export async function installBrowser() {
  const missing = [];
  if (!findBrowser()) missing.push('chromium');
  if (!(await hasChineseFont())) missing.push('fontconfig', 'fonts-noto-cjk');
  if (!missing.length) return;

  const wanted = missing.join(', ');
  const sudo = process.getuid?.() === 0 ? [] : ['sudo'];
  if (!find('apt-get') || (sudo.length && !find('sudo'))) {
    giveUp(`The tests need ${wanted}: install what is missing, or name a Chromium in the setting CHROMIUM.`);
  }
  console.log(`Installing ${wanted} …`);
  for (const args of [['update'], ['install', '-y', '--no-install-recommends', ...missing]]) {
    const [command, ...rest] = [...sudo, 'apt-get', '-q', ...args];
    const { code, output } = await run(command, ...rest);
    if (code) giveUp(`${wanted} could not be installed:\n${output}`);
  }
}
