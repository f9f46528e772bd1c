import { pages } from '../../core/pages';
import { imagePath } from '../imagePath';
import type { GalleryArgs } from './PhotoGalleryPage';

interface Single {
  url?: string;
  /** The name of one of the app's own pictures. */
  asset?: string;
}

/** Shows pictures on the whole screen. */
export const PhotoGallery = {
  show: (images: readonly string[], index = 0) => open({ images, index, alone: true }),

  showOne: ({ url, asset = '' }: Single) => open({ images: [url ?? imagePath(asset)], index: 0, alone: false }),
};

const open = (args: GalleryArgs) =>
  pages.show('', { kind: 'dialog', load: () => import('./PhotoGalleryPage') }, { args });
