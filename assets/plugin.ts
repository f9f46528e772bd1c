import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';
import { parse } from 'yaml';

const name = 'virtual:app-config';
const file = fileURLToPath(new URL('./file/config.yaml', import.meta.url));

/** Reads the app's configuration while building, so that no phone has to carry a YAML reader. */
export function appConfig(): Plugin {
  let isLocal = true;
  return {
    name: 'app-config',
    configResolved: ({ env }) => void (isLocal = !env.VITE_API_URL),
    resolveId: id => (id === name ? `\0${name}` : null),
    load(id) {
      if (id !== `\0${name}`) return null;
      this.addWatchFile(file);
      try {
        // Every value is read as text: a channel may look like a number.
        const { config, local } = parse(readFileSync(file, 'utf8'), { schema: 'failsafe' });
        return `export default ${JSON.stringify((isLocal ? local : config) ?? null)}`;
      } catch (error) {
        this.warn(`No app configuration: ${error}`);
        return 'export default null';
      }
    },
  };
}
