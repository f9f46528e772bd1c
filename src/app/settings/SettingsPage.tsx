import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { User } from '../../account/User';
import type { Page } from '../../core/Page';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { SettingCell, SwitchCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { AppConfig } from '../../resources/AppConfig';
import { newestVersion } from '../../resources/newestVersion';
import { LocalStore } from '../../server/LocalStore';
import { updates } from '../update/updates';
import { VersionCell } from './VersionCell';

const guestAccount = 0;

const security = () => import('../../account/security/AccountSecurityPage');
const personalAds = () => import('./PersonalAdsPage');
const about = () => import('./AboutPage');

/** What concerns the app as a whole, the account, and the way out of it. */
export default observer(function SettingsPage() {
  const page = usePage();
  const downloads = updates.autoDownload !== false;
  useEffect(() => void newestVersion.renew(), []);
  return (
    <SettingsFrame title="设置" clear actions={AppConfig.current.isDebug && <DeveloperButton />}>
      <SettingsCard>
        <SettingCell title="编辑资料" onTap={() => void User.needLogin(() => pages.push('/my/editInfo'))} />
      </SettingsCard>
      <SettingsCard>
        <SettingCell title="账号与安全" onTap={() => void User.needLogin(() => openSecurity(page))} />
      </SettingsCard>
      <SettingsCard>
        <SettingCell title="个性化广告" onTap={() => void pages.show('', { load: personalAds })} />
      </SettingsCard>
      <SettingsCard>
        <SwitchCell
          title="WLAN环境下自动下载新版本"
          on={downloads}
          onChange={() => void (updates.autoDownload = !downloads)}
        />
        <VersionCell />
      </SettingsCard>
      <SettingsCard>
        <SettingCell title="关于我们" onTap={() => void pages.show('', { load: about })} />
      </SettingsCard>
      {User.isLogin && (
        <SettingsCard>
          <button type="button" className="h-50 w-full text-15" onClick={() => void logOut(page)}>
            退出登录
          </button>
        </SettingsCard>
      )}
    </SettingsFrame>
  );
});

/** Whoever cancels the account there has nothing to set any more. */
async function openSecurity(page: Page) {
  if (await pages.show<boolean>('', { load: security })) page.close();
}

async function logOut(page: Page) {
  if (!(await confirmLogout())) return;
  User.doLogRefresh(false);
  page.close();
}

const confirmLogout = () =>
  LocalStore.loginAuth?.type === guestAccount
    ? ConfirmDialog.alert('游客账号退出提醒', {
        content: '退出登录后，您的数据将会丢失。',
        confirmText: '确认退出',
        cancelText: '暂不退出',
      })
    : ConfirmDialog.alert('确定退出登录吗？');

async function openPanel() {
  const { DeveloperPanel } = await import('./DeveloperPanel');
  await pages.popup('sheet', () => <DeveloperPanel />);
}

const DeveloperButton = () => (
  <button type="button" aria-label="开发者选项" className="p-10" onClick={() => void openPanel()}>
    <AssetImage name="my_setting.png" width={20} />
  </button>
);
