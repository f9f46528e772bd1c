import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** The JavaScript that has to be there before the app draws anything, in KB as it travels. */
export function firstScreenSize() {
  const html = readFileSync('dist/index.html', 'utf8');
  const files = html.matchAll(/(?:src|href)="\/(assets\/[^"]+\.js)"/g);
  return Array.from(files, ([, file]) => gzipSync(readFileSync(`dist/${file}`)).length / 1000).reduce((a, b) => a + b);
}
