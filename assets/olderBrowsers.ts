import { fileURLToPath } from 'node:url';
import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite';
import { olderStyles } from './olderStyles.ts';

const path = fileURLToPath(new URL('../src/platform/older/index.ts', import.meta.url));

/**
 * What scripts and styles are written for. Whatever else such browsers lack, they get before the app starts. Chromium 92 reads
 * these scripts, too, as long as no class has a `static {}`: written for it, all private fields would become maps.
 */
const oldest = ['chrome99', 'safari17.4'];

/** Lets the app run in older browsers, too. In China many phones keep the web view that they came with. */
export function olderBrowsers(): Plugin {
  return {
    name: 'older-browsers',
    config: () => ({ css: { postcss: { plugins: [olderStyles] } }, build: { target: oldest } }),

    buildStart() {
      if (this.environment.mode === 'build') this.emitFile({ type: 'chunk', id: path, name: 'older' });
    },

    transformIndexHtml: {
      order: 'post',
      handler(page, { bundle }) {
        const address = bundle ? `/${fileOf(bundle)}` : `/@fs${path}`;
        // Written by the page itself, it runs before the app and in no other browser. No Safari has the last of these, nor what
        // `frameTouches` needs.
        const children = `if (!('navigation' in window && CSS.supports('timeline-scope: none') && 'connection' in navigator))
          document.write('<script type="module" src="${address}"><\\/script>');`;
        // Safari never again asks for a script that got lost while it was preloaded: https://bugs.webkit.org/show_bug.cgi?id=270357
        const html = page.replace(
          /<link rel="modulepreload"(.*?) href=(.*?)>/g,
          '<script type="module"$1 src=$2></script>',
        );
        return { html, tags: [{ tag: 'script', children, injectTo: 'head-prepend' } satisfies HtmlTagDescriptor] };
      },
    },
  };
}

const fileOf = (bundle: Rolldown.OutputBundle) =>
  Object.values(bundle).find(file => file.type === 'chunk' && file.facadeModuleId === path)!.fileName;
