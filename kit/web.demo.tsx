import { openWeb } from '../src/kit/openWeb';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

export default {
  WebViewPage: () => (
    <div className="flex flex-wrap gap-10 px-16">
      <KitButton text="own page" onTap={() => openWeb(`${location.origin}/web.html?id=UserId&token=Token`)} />
      <KitButton
        text="other page"
        onTap={() => openWeb(`${location.origin.replace('localhost', '127.0.0.1')}/web.html`)}
      />
      <KitButton text="bad address" onTap={() => openWeb('web.html')} />
    </div>
  ),
} satisfies Samples;
