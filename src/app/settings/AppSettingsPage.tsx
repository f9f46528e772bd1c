import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { usePage } from '../../core/PageStackView';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { DialogUtils } from '../../kit/dialog/DialogUtils';
import { SettingCell, SwitchCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { newestVersion } from '../../resources/newestVersion';
import { LocalStore } from '../../server/LocalStore';
import { AppUpdateUtils } from '../update/AppUpdateUtils';
import { updates } from '../update/updates';

const guestAccount = 0;

/** What concerns the app as a whole, and the way out of the account. */
export default observer(function AppSettingsPage() {
  const page = usePage();
  const newest = newestVersion.value;
  const downloads = updates.autoDownload !== false;
  return (
    <SettingsFrame title="设置">
      <SettingsCard>
        <SwitchCell
          title="WLAN环境下自动下载新版本"
          on={downloads}
          onChange={() => void (updates.autoDownload = !downloads)}
        />
        <SettingCell
          title="检查更新"
          value={newest?.isNew ? `发现新版本${newest.latestVersion ?? ''}` : `当前版本${AppUpdateUtils.version}`}
          onTap={() => newest?.isNew && void AppUpdateUtils.checkUpdate()}
        />
      </SettingsCard>
      {User.isLogin && (
        <SettingsCard>
          <button
            type="button"
            className="h-50 w-full text-15"
            onClick={async () => {
              if (!(await confirmLogout())) return;
              User.doLogRefresh(false);
              page.close();
            }}
          >
            退出登录
          </button>
        </SettingsCard>
      )}
    </SettingsFrame>
  );
});

const confirmLogout = () =>
  LocalStore.loginAuth?.type === guestAccount
    ? ConfirmDialog.alert('游客账号退出提醒', {
        content: '退出登录后，您的数据将会丢失。',
        confirmText: '确认退出',
        cancelText: '暂不退出',
      })
    : DialogUtils.alertQuery('确定退出登录吗？');
