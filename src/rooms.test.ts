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
const floorOf = (room: string) => floors.findIndex(rooms => rooms.includes(room));

test('no room knows one above it, and each has its floor', () => {
  const wrong = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter(file => /\/.*(?<!\.test|\.fixture)\.tsx?$/.test(file))
    .flatMap(file => {
      const known = readFileSync(`src/${file}`, 'utf8').matchAll(/(?:from |import[ (])'(\.[^']*)'/g);
      const rooms = [file, ...Array.from(known, ([, path]) => join(file, '..', path!))].map(
        path => path.split('/')[0]!,
      );
      return rooms
        .filter(room => floorOf(room) < 0 || floorOf(room) > floorOf(rooms[0]!))
        .map(room => `${file}: ${room}`);
    });
  expect(wrong).toEqual([]);
});
