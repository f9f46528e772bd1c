import { fetchChromium } from './oldChromium.js';
import { run } from './run.js';
import { findProgram, installSystemPackages } from './systemPackages.js';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The Chromium that tests drive: the one that the setting CHROMIUM names, or the one on the path. */
export const findBrowser = () => process.env.CHROMIUM || findProgram(...names);

/** Only a bare Linux comes without one. */
const hasChineseFont = async () =>
  process.platform !== 'linux' || (findProgram('fc-list') && (await run('fc-list', ':lang=zh')).output.trim() !== '');

/** Lets the setting CHROMIUM name an old one by its version: `CHROMIUM=92 npm run journeys`. */
export async function fetchNamed() {
  const { CHROMIUM: version } = process.env;
  if (/^\d+$/.test(version)) process.env.CHROMIUM = await fetchChromium(version);
}

/** Installs Chromium and a Chinese font from the system's packages when they are missing. */
export async function installBrowser() {
  const missing = [];
  if (!findBrowser()) missing.push('chromium');
  if (!(await hasChineseFont())) missing.push('fontconfig', 'fonts-noto-cjk');
  await installSystemPackages(missing, ', or name a Chromium in the setting CHROMIUM');
}
