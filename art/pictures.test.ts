import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test } from 'vitest';
import { paths } from './pictures';

// Finds names that are written out; of those put together while the app runs it finds only a whole file name.
test('every picture that the app names exists', () => {
  const known = new Set(paths().map(path => basename(path)));
  const missing = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(file =>
      Array.from(readFileSync(`src/${file}`, 'utf8').matchAll(/['"`/](\w+\.(png|gif))['"`]/g), ([, name]) => name!)
        .filter(name => !name.startsWith('_') && !known.has(name))
        .map(name => `${name} in ${file}`),
    );
  expect(missing).toEqual([]);
});
