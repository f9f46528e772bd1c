import { pages } from '../src/core/pages';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const open = (url: string) => pages.push('/webview', { args: { title: '', url, longpress: false } });

export default {
  WebViewPage: () => (
    <div className="flex flex-wrap gap-10 px-16">
      <KitButton text="own page" onTap={() => open(`${location.origin}/web.html?id=UserId&token=Token`)} />
      <KitButton
        text="other page"
        onTap={() => open(`${location.origin.replace('localhost', '127.0.0.1')}/web.html`)}
      />
      <KitButton text="bad address" onTap={() => open('web.html')} />
    </div>
  ),
} satisfies Samples;
