import { pages } from '../src/core/pages';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

export default {
  ShareSheet: () => (
    <div className="px-16">
      <KitButton text="share" onTap={() => pages.push('/share', { args: { title: '活动', url: 'activity' } })} />
    </div>
  ),
  ContactDialog: () => (
    <div className="px-16">
      <KitButton text="contact" onTap={() => pages.push('/contact/wx')} />
    </div>
  ),
} satisfies Samples;
