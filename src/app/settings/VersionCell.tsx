import { observer } from 'mobx-react-lite';
import { oneAtATime } from '../../core/oneAtATime';
import { ToastUtils } from '../../core/ToastUtils';
import { SettingCell } from '../../kit/settings/SettingCells';
import { installer } from '../../platform/installer';
import { newestVersion } from '../../resources/newestVersion';
import { AppUpdateUtils } from '../update/AppUpdateUtils';
import { updates } from '../update/updates';
import { useAppInfo } from './useAppInfo';

const update = oneAtATime(async () => {
  const newest = newestVersion.value;
  if (!newest?.isNew) return;
  updates.versionCheckSet = newest.latestVersion;
  if (!installer.available) return ToastUtils.show('当前设备无法安装新版本');
  await ToastUtils.tellFailure('检查更新失败，请稍后再试', () => AppUpdateUtils.checkUpdate({ isAsked: true }));
});

/** Tells the version of the app or a new one, with a dot until the user has tapped it. */
export const VersionCell = observer(() => {
  const { version } = useAppInfo();
  const newest = newestVersion.value;
  const text = newest?.isNew ? `发现新版本${newest.latestVersion ?? ''}` : `当前版本${version}`;
  const isUnseen = newest?.isNew && newest.latestVersion !== updates.versionCheckSet;
  return (
    <SettingCell
      title="检查更新"
      value={
        <>
          {text}
          {isUnseen && (
            <i role="img" aria-label="新" className="ml-6 inline-block size-6 rounded-full bg-brand align-middle" />
          )}
        </>
      }
      onTap={() => void update()}
    />
  );
});
