import { phone } from './phone';

export type Source = 'photos' | 'storage' | 'camera';

export type Permission = 'granted' | 'denied' | 'permanentlyDenied' | 'restricted' | 'limited';

/** The pictures and the camera of the device. */
export const photos = {
  /** Asks the user for a permission. None is needed here: the apps that choose and take pictures ask by themselves. */
  permit: async (_: Source): Promise<Permission> => 'granted',

  /** Lets the user choose pictures, or take one; null when they cancel. */
  async pick({ several = false, camera = false } = {}) {
    // The browser opens its chooser only shortly after a touch, and never says that it hasn't: the next tap opens it.
    if (!navigator.userActivation.isActive) return null;
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: 'image/*', multiple: several, hidden: true });
    if (camera) input.capture = 'environment';
    // The browser may clear away what stands nowhere, and the answer with it.
    document.body.append(input);
    return new Promise<File[] | null>(resolve => {
      input.onchange = () => resolve([...input.files!]);
      input.oncancel = () => resolve(null);
      input.click();
    }).finally(() => input.remove());
  },

  /** Puts a picture into the album, which for a browser is the folder of downloads. Tells whether it could. */
  async save(picture: Blob) {
    if (phone) return saveTo(phone, picture);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(picture);
    // The time keeps pictures of one name apart.
    link.download = `morvane-${Date.now()}.${picture.type.replace(/^image\/|\+.*/g, '')}`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
    return true;
  },
};

async function saveTo({ permit, savePicture }: NonNullable<typeof phone>, picture: Blob) {
  if ((await permit({ permission: 'album' })) !== 'granted') return false;
  const reader = new FileReader();
  await new Promise((resolve, reject) => {
    reader.onload = resolve;
    reader.onerror = reject;
    reader.readAsDataURL(picture);
  });
  const { type } = picture;
  await savePicture({ name: `morvane-${Date.now()}`, type, base64: String(reader.result).split(',')[1]! });
  return true;
}
