import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { must } from './must.js';

/** Writes the classes that api.java names into files of their own, as the compiler wants them. */
export function writeApi(folder, change = source => source) {
  const [, ...parts] = readFileSync('android/api.java', 'utf8').split(/^package (.+);$/m);
  const names = parts.filter((_, i) => i % 2 === 0);
  const imports = [...names, 'java.io', 'java.net', 'java.util'].map(name => `import ${name}.*;`).join(' ');
  names.forEach((name, i) => {
    for (const source of parts[2 * i + 1].trim().split(/^(?=public )/m)) {
      const type = /(?:class|interface) (\w+)/.exec(source)[1];
      const file = join(folder, name.replaceAll('.', '/'), `${type}.java`);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, `package ${name}; ${imports}\n${change(source, type)}`);
    }
  });
}

export const filesIn = (folder, end) =>
  readdirSync(folder, { recursive: true })
    .filter(name => name.endsWith(end))
    .map(name => join(folder, name));

/** Compiles the sources in these folders. */
export const compile = (folders, into, ...options) =>
  must(
    'javac',
    '-nowarn',
    '-encoding',
    'utf8',
    ...options,
    '-d',
    into,
    ...folders.flatMap(name => filesIn(name, '.java')),
  );
