import { generateKeyPairSync } from 'node:crypto';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { isFileServingAllowed, resolveConfig } from 'vite';
import { afterAll, expect, test } from 'vitest';
import { findObstacle, wishes } from './release.ts';

const folder = mkdtempSync(join(tmpdir(), 'release-'));
afterAll(() => rmSync(folder, { recursive: true }));
mkdirSync(join(folder, 'assets/file'), { recursive: true });

const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
const good = publicKey.export({ type: 'spki', format: 'pem' });

test.each([
  ['https://api.example.com', good, null],
  ['https://api.example.com/', publicKey.export({ type: 'pkcs1', format: 'pem' }), null],
  ['api.example.com', good, /VITE_API_URL/],
  ['https://', good, /VITE_API_URL/],
  ['https://api.example.com/', privateKey.export({ type: 'pkcs8', format: 'pem' }), /public key/],
  ['https://api.example.com/', '', /public key/],
  ['https://api.example.com/', null, /public key/],
])('a server at "%s" with its key', (address, key, obstacle) => {
  const file = join(folder, 'assets/file/rsa_public_key.pem');
  if (key === null) rmSync(file, { force: true });
  else writeFileSync(file, key);
  const found = findObstacle({ VITE_API_URL: address }, folder);
  if (obstacle) expect(found).toMatch(obstacle);
  else expect(found).toBeNull();
});

test.each([
  { VITE_SITE_URL: 'www.example.com' },
  { VITE_WEB_HOSTS: 'www.example.com, https://m.example.com/' },
  { VITE_WEB_HOSTS: 'WWW.example.com' },
])('what would count for nothing stops the build: %o', settings => {
  expect(findObstacle(settings, folder)).toMatch(Object.keys(settings)[0]!);
});

test('the README names all that a build asks for', () => {
  const readme = readFileSync('README.md', 'utf8');
  expect(Object.keys(wishes).filter(name => !readme.includes(name))).toEqual([]);
});

test('the dev server hands out neither the settings nor what signs a release', async () => {
  const config = await resolveConfig({}, 'serve');
  const isServed = (name: string) => isFileServingAllowed(config, `/@fs${resolve(name)}`);
  expect(['src/main.tsx', 'release.keystore', 'android/debug.keystore', '.env.local'].filter(isServed)).toEqual([
    'src/main.tsx',
  ]);
});
