import { when } from 'mobx';
import { log } from '../../core/log';
import { oneAtATime } from '../../core/oneAtATime';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { OptionSheet } from '../../kit/sheet/OptionSheet';
import { device } from '../../platform/device';
import { installer } from '../../platform/installer';
import { network } from '../../platform/network';
import { AppConfig } from '../../resources/AppConfig';
import type { AppVersionEntity } from '../../resources/AppVersionEntity';
import { newestVersion } from '../../resources/newestVersion';
import { AppUpdateSheet } from './AppUpdateSheet';
import { updates } from './updates';

/** Finds new versions of the app, fetches them and offers them for installation. */
export class AppUpdateUtils {
  /** The version that runs. */
  static version = '';

  static async getInfo() {
    AppUpdateUtils.version = await device.version();
    if (updates.apkVersion === AppUpdateUtils.version) await forgetPackage();
    await AppUpdateUtils.checkUpdate();
  }

  /**
   * Fetches a new version without a notification where the setting and the connection allow it, and else offers it at once.
   * Who has asked for it is told of the download. Tells whether the server has named the version.
   */
  static async checkUpdate({ isAsked = false } = {}) {
    if (!installer.available || !(await newestVersion.renew())) return false;
    const info = newestVersion.value;
    if (info?.needUpdate !== 1) return true;
    if (updates.apkPath && updates.apkVersion !== info.latestVersion) await forgetPackage();
    const unseen = !updates.apkPath && updates.autoDownload !== false && network.connection === 'wifi';
    if (!unseen) await offer(info);
    else if (isAsked) startDownload({ notify: false });
    else await download(info, {});
    return true;
  }

  /** Installs the package, or fetches it first. Tells whether that has begun. */
  static async update() {
    const path = updates.apkPath;
    if (!path) return startDownload({ notify: true });
    const choice = AppConfig.current.isDebug ? await OptionSheet.show(['安装', '删除']) : 0;
    if (choice === undefined) return true;
    if (choice === 0) {
      try {
        await installer.install(path);
        return true;
      } catch (error) {
        log('install', error);
        ToastUtils.show('安装失败，请重新下载');
      }
    }
    await forgetPackage();
    return false;
  }
}

/** Never opens over a popup, nor does a popup open over it. */
const offer = oneAtATime(async (info: AppVersionEntity) => {
  await when(() => pages.top?.kind !== 'dialog');
  await AppUpdateSheet.show({ info, version: AppUpdateUtils.version, onUpdate: AppUpdateUtils.update });
});

const download = oneAtATime(async (info: AppVersionEntity, { notify = false, isAsked = false }) => {
  try {
    if (!isSecure(info.apkUrl)) return;
    updates.apkPath = await installer.download({ url: info.apkUrl, notify });
    updates.apkVersion = info.latestVersion;
    void offer(info);
  } catch (error) {
    log('download', error);
    if (isAsked) ToastUtils.show('下载失败，请稍后再试');
  }
});

/** Lets the user know of the download and its failure. */
function startDownload({ notify }: { notify: boolean }) {
  const info = newestVersion.value;
  if (!info || !isSecure(info.apkUrl)) {
    ToastUtils.show('暂时无法下载，请稍后再试');
    return false;
  }
  void download(info, { notify, isAsked: true });
  ToastUtils.show('正在下载新版本');
  return true;
}

const isSecure = (address: string | null): address is string => !!address?.startsWith('https://');

async function forgetPackage() {
  const path = updates.apkPath;
  updates.apkPath = null;
  updates.apkVersion = null;
  if (path) await installer.remove(path).catch(error => log('remove', error));
}
