import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { giveUp } from '../../scripts/run.js';
import { compile, filesIn, writeApi } from './java.js';
import { must } from './must.js';
import { dexer, framework, out, pages } from './tools.js';

/** Signs what is only tried. */
const throwAway = { file: 'android/debug.keystore', password: 'android' };

/** The key that the settings name: with it, the package is a release. */
function releaseKey({ ANDROID_KEY: file, ANDROID_KEY_PASSWORD: password }) {
  if (!file) return null;
  if (!existsSync(file)) giveUp(`ANDROID_KEY must be the whole path of your key. There is no file "${file}".`);
  if (!password) giveUp('Your key needs its password: name it as ANDROID_KEY_PASSWORD.');
  if (resolve(file) === resolve(throwAway.file)) giveUp('The throw-away key signs no release: make one of your own.');
  return { file, password };
}

async function throwAwayKey() {
  const { file, password } = throwAway;
  if (!existsSync(file)) {
    await must(
      ...['keytool', '-genkeypair', '-keystore', file, '-storepass', password, '-alias', 'morvane'],
      ...['-keyalg', 'RSA', '-keysize', '2048', '-validity', '10000', '-dname', 'CN=Morvane'],
    );
  }
  return throwAway;
}

/** The dexer reads no classes newer than those of Java 7, but nothing in ours is newer than that except the number. */
function makeOlder(file) {
  const bytes = readFileSync(file);
  bytes[7] = 51;
  writeFileSync(file, bytes);
}

/** Puts the pages into a package, and gives its path. */
export async function makePackage(settings) {
  const release = releaseKey(settings);
  // Its pages stand under the address of the server, which so needs to allow calls from no other.
  const server = new URL(settings.VITE_API_URL || 'http://localhost:5173');
  const isLocal = server.protocol === 'http:' && server.hostname === 'localhost';
  if (isLocal && release) giveUp('With ANDROID_KEY, the package is a release: name its server as VITE_API_URL.');
  if (!isLocal && server.protocol !== 'https:') giveUp('Phones only talk to a server whose VITE_API_URL has https.');
  const { version } = JSON.parse(readFileSync('package.json', 'utf8'));
  const [major, minor, patch] = version.split('.').map(Number);

  for (const name of ['api', 'res', 'gen', 'classes', 'apk']) {
    rmSync(join(out, name), { recursive: true, force: true });
    mkdirSync(join(out, name));
  }
  cpSync('android/res', `${out}/res`, { recursive: true });
  if (isLocal) cpSync('android/local', `${out}/res`, { recursive: true });
  mkdirSync(`${out}/res/drawable-xxhdpi`);
  cpSync(`${pages}/assets/image/logo.png`, `${out}/res/drawable-xxhdpi/logo.png`);
  writeFileSync(
    `${out}/res/values/server.xml`,
    `<resources><string name="server" translatable="false">${server.origin}</string></resources>`,
  );

  const resources = ['-M', 'android/AndroidManifest.xml', '-S', `${out}/res`, '-I', framework];
  await must('aapt', 'package', '-m', '-J', `${out}/gen`, ...resources);
  writeApi(`${out}/api`);
  const old = ['--release', '8', '-Xlint:-options'];
  await compile([`${out}/api`], `${out}/api`, ...old);
  await compile(['android/src', `${out}/gen`], `${out}/classes`, ...old, '-cp', `${out}/api`);
  filesIn(`${out}/classes`, '.class').forEach(makeOlder);
  const dex = ['--dex', `--output=${out}/apk/classes.dex`, `${out}/classes`];
  await must('java', '-cp', dexer, 'com.android.dx.command.Main', ...dex);

  // Phones refuse a package whose table of resources is packed.
  await must(
    ...['aapt', 'package', '-f', '-0', 'arsc', ...(release ? [] : ['--debug-mode']), ...resources, '-A', pages],
    ...['--version-code', String((major * 100 + minor) * 100 + patch), '--version-name', version],
    ...['-F', `${out}/plain.apk`, `${out}/apk`],
  );
  await must('zipalign', '-f', '-p', '4', `${out}/plain.apk`, `${out}/aligned.apk`);
  const { file, password } = release ?? (await throwAwayKey());
  process.env.KEY_PASSWORD = password;
  const path = `${out}/morvane-${version}${release ? '' : '-debug'}.apk`;
  const key = ['--ks', file, '--ks-pass', 'env:KEY_PASSWORD'];
  await must('apksigner', 'sign', ...key, '--out', path, `${out}/aligned.apk`);
  return path;
}
