import { Failure } from '../../core/Failure';
import { ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { upload } from '../../server/ask';
import { PhotoUtils } from './PhotoUtils';

/** Where photos come from, as an `OptionSheet` offers it first. */
export const photoSources = ['拍照', '从手机相册选择'];
const camera = 0;
const album = 1;

export interface PhotoWishes {
  /** Of the server. */
  folder: string;
  most?: number;
  /** Lets the user cut a square out of the photo. */
  crop?: boolean;
  /** Shrinks also what comes from the album; what the camera takes is always too large. */
  compress?: boolean;
}

const failed = '图片上传失败，请稍后重试';

/**
 * Gets photos from one of the sources, uploads them and gives their addresses: none when the user thinks better of it, or
 * when that fails, which they are told. Nobody waits any more once the signal aborts.
 */
export async function addPhotos(source: number | undefined, wishes: PhotoWishes, signal: AbortSignal) {
  const photos = await pick(source, wishes);
  if (!photos.length) return [];

  const files = await waitFor(signal, failed, async () => {
    const ready = wishes.compress || (source === camera && !wishes.crop) ? await compressAll(photos) : photos;
    return ready.length ? upload(ready, wishes.folder) : [];
  });
  if (files instanceof Failure) return [];
  const addresses = files.flatMap(({ url }) => url || []);
  if (addresses.length < files.length) ToastUtils.show(failed);
  return addresses;
}

async function pick(source: number | undefined, { most = 1, crop }: PhotoWishes) {
  const photos: readonly (File | null)[] =
    source === album
      ? ((await PhotoUtils.pickPhotoFromGallery({ maxPhotos: most })) ?? [])
      : [source === camera ? await PhotoUtils.pickPhotoFromCamera() : null];
  const wanted = crop && photos[0] ? [await PhotoUtils.cropImage(photos[0])] : photos;
  return wanted.flatMap(photo => photo ?? []);
}

/** One after the other: a phone has no memory for nine at once. */
async function compressAll(photos: readonly File[]) {
  const ready: File[] = [];
  for (const photo of photos) {
    const compressed = await PhotoUtils.compressImage(photo);
    if (compressed) ready.push(compressed);
  }
  return ready;
}
