import { log } from '../../core/log';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { wait } from '../../core/wait';
import { device } from '../../platform/device';
import { type Permission, photos, type Source } from '../../platform/photos';
import { ConfirmDialog } from '../dialog/ConfirmDialog';
import { compress } from './jpeg';

/** Pictures stay in memory from the picker to the upload: two of one name never meet. */
export const PhotoUtils = {
  /** Lets the user choose pictures; null when they cancel or refuse the permission. */
  async pickPhotoFromGallery({ maxPhotos = 1 } = {}) {
    const { release, isHarmony } = await readSystem();
    const source = release >= 13 && !isHarmony ? 'photos' : 'storage';
    const title = '我们需要上传您的图片，以保证头像正常更新，请您在权限中开启访问相册权限';
    if (!(await permit(source, title))) return null;

    const chosen = await photos.pick({ several: maxPhotos > 1 });
    if (chosen && chosen.length > maxPhotos) {
      ToastUtils.show(`最多选择${maxPhotos}张图片`);
      // The sign of an upload would take its place at once.
      await wait(1000);
    }
    return chosen?.slice(0, maxPhotos) ?? null;
  },

  /** Lets the user take a picture; null when they cancel or refuse the permission. */
  async pickPhotoFromCamera() {
    const title = '在拍照过程中我们需要使用您的相机，请您在权限中开启相机权限';
    if (!(await permit('camera', title))) return null;
    const taken = await photos.pick({ camera: true });
    return taken?.[0] ?? null;
  },

  /** Lets the user cut a square out of a picture; null when they cancel. */
  cropImage: (picture: File) =>
    pages.show<File>('', { kind: 'dialog', load: () => import('./CropPage') }, { args: picture }),

  /** Makes a picture fit for the upload; null when the browser can't read it, which the user is told. */
  async compressImage(picture: File) {
    try {
      return await compress(picture);
    } catch (error) {
      log('picture', error);
      ToastUtils.show('无法读取这张图片');
      return null;
    }
  },
};

const readSystem = async () => ({ release: await device.release(), isHarmony: await device.isHarmony() });

/** Whether only the system settings can still give the permission, so that the user is led there. */
export function needsSettings(
  permission: Permission,
  source: Source,
  { release, isHarmony }: Awaited<ReturnType<typeof readSystem>>,
) {
  if (permission === 'permanentlyDenied') return source !== 'camera' || !isHarmony;
  return permission === 'denied' && (release < 13 || isHarmony);
}

async function permit(source: Source, title: string) {
  const permission = await photos.permit(source);
  if (
    needsSettings(permission, source, await readSystem()) &&
    (await ConfirmDialog.alert(title, { confirmText: '去开启' })) &&
    !(await device.openSettings())
  ) {
    ToastUtils.show('打开设置失败，请您手动开启权限');
  }
  return permission === 'granted';
}
