import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path/posix';
import { expect, test } from 'vitest';

/** From the bottom up. A room knows those below and beside it; what it needs of one above is a function that the start sets. */
const floors = [
  ['core'],
  ['platform'],
  ['server'],
  ['kit'],
  ['sport'],
  ['account', 'resources'],
  ['matches', 'payments'],
  ['plans', 'subscriptions', 'ai', 'intelligence'],
  ['experts', 'match', 'news', 'data', 'points', 'contest', 'messages', 'help', 'search'],
  ['my'],
  ['app'],
];

const roomOf = (path: string) => path.split('/')[0]!;

/** What a file imports from others of ours, as paths in `src`. */
function importsOf(file: string) {
  const code = readFileSync(`src/${file}`, 'utf8');
  return Array.from(code.matchAll(/\b(?:from|import)[\s(]*'(\.[^']*)'/g), ([, path]) => join(file, '..', path!));
}

test('each room has its floor', () => {
  const rooms = readdirSync('src', { withFileTypes: true }).filter(entry => entry.isDirectory());
  expect(rooms.map(({ name }) => name).sort()).toEqual(floors.flat().sort());
});

test('no room knows one above it', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(file =>
    /\/.*(?<!\.test|\.fixture)\.tsx?$/.test(file),
  );
  const wrong = files.flatMap(file => {
    const floor = floors.findIndex(rooms => rooms.includes(roomOf(file)));
    const known = floors.slice(0, floor + 1).flat();
    return importsOf(file)
      .filter(path => !known.includes(roomOf(path)))
      .map(path => `${file} knows ${path}`);
  });
  expect(wrong).toEqual([]);
});
