import { extname } from 'node:path';
import type { Plugin } from 'vite';
import { folder, paths, render } from './pictures.ts';

const types: Record<string, string> = { '.png': 'image/png', '.gif': 'image/webp' };

/**
 * Makes the app's pictures from this folder. To add `assets/image/name.png`, draw `name.svg` here, at the size at
 * which the app shows it, or name its icon in `icons.ts`.
 */
export function art(): Plugin {
  return {
    name: 'art',

    configureServer(server) {
      const made = new Map<string, Promise<Buffer>>();
      server.watcher.on('all', (_, file) => file.startsWith(folder) && made.clear());

      server.middlewares.use((request, response, next) => {
        const path = request.url?.match(/^[^?]*\/(assets\/image\/[^/?]+)/)?.[1];
        if (!path) return next();
        if (!paths().includes(path)) {
          server.config.logger.error(
            `There is no picture ${path}: art/ has neither a drawing nor an icon of this name`,
          );
          response.writeHead(404).end();
          return;
        }
        if (!made.has(path)) made.set(path, render(path));
        made.get(path)!.then(bytes => {
          response.setHeader('Content-Type', types[extname(path)]!);
          response.end(bytes);
        }, next);
      });
    },

    /** Moves the styles behind the launch picture, which a browser shows without waiting for them. */
    transformIndexHtml: {
      order: 'post',
      handler(html) {
        const [styles = ''] = html.match(/\s*<link rel="stylesheet"[^>]*>/) ?? [];
        return html.replace(styles, '').replace('</body>', `${styles}\n  </body>`);
      },
    },

    async generateBundle() {
      await Promise.all(
        paths().map(async path => this.emitFile({ type: 'asset', fileName: path, source: await render(path) })),
      );
    },
  };
}
