import { pages } from '../core/pages';
import { AssetImage } from '../kit/AssetImage';
import type { ResourceEntity } from './ResourceEntity';

export const PopupAdDialog = {
  /** Gets the picture, so that the dialog opens with it; fails when there is none. */
  load(address: string) {
    const picture = new Image();
    picture.src = address.trim();
    return picture.decode();
  },

  /** Shows the picture of a resource, and answers true when the user taps the band that the resource names on it. */
  show: ({ title, imgUrl, dialogConfig }: ResourceEntity) =>
    pages.popup<boolean>('dialog', popup => (
      // A picture that is too high for the window scrolls, and the way out with it.
      <div
        role="dialog"
        aria-modal
        aria-label={title ?? '活动'}
        className="flex max-h-full w-3/4 flex-col items-center gap-10 overflow-y-auto pb-4 *:shrink-0"
      >
        <div className="relative w-full">
          <img src={imgUrl?.trim()} alt={title ?? ''} className="w-full" draggable={false} />
          <button
            type="button"
            aria-label="查看"
            className="absolute inset-x-0"
            style={{ top: dialogConfig?.btnTop ?? 0, height: dialogConfig?.btnHeight ?? '100%' }}
            onClick={() => popup.close(true)}
          />
        </div>
        <button type="button" aria-label="关闭" className="touch-40" onClick={() => popup.close()}>
          <AssetImage name="close_icon_circle.png" width={32} />
        </button>
      </div>
    )),
};
