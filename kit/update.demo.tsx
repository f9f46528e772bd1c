import { AppUpdateSheet } from '../src/app/update/AppUpdateSheet';
import { AppVersionEntity } from '../src/resources/AppVersionEntity';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const updateDesc = Array.from(
  { length: 6 },
  (_, i) => `<p>${i + 1}. 比分更新更快，修复已知问题，优化低端手机上的体验</p>`,
);

function open(force: number) {
  const info = new AppVersionEntity({ latestVersion: '9.0.0', force, updateDesc: updateDesc.join('') });
  return AppUpdateSheet.show({ info, version: '2.4.0', onUpdate: async () => true });
}

export default {
  AppUpdateSheet: () => (
    <div className="flex gap-10 px-16">
      <KitButton text="new version" onTap={() => open(0)} />
      <KitButton text="forced" onTap={() => open(1)} />
    </div>
  ),
} satisfies Samples;
