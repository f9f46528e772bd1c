import { log } from '../../core/log';
import { ToastUtils } from '../../core/ToastUtils';
import { fetchPicture } from '../../platform/fetchPicture';
import { photos } from '../../platform/photos';

/** Saves a picture to the album, and tells the user how it went. */
export async function saveToAlbum(address: string) {
  ToastUtils.loading();
  let saved = false;
  try {
    saved = await photos.save(await fetchPicture(address));
  } catch (error) {
    log('save image error', error);
  }
  ToastUtils.show(saved ? '保存成功' : '保存失败');
}
