import { observer } from 'mobx-react-lite';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../AssetImage';
import { NetworkImage } from '../NetworkImage';
import { SortableItems } from '../sort/SortableItems';
import { PhotoGallery } from './PhotoGallery';
import type { PhotoList } from './PhotoList';

/** Lets the user add photos, see them large, put them into order and take them away. */
export const PhotoGrid = observer(({ photos, className = '' }: { photos: PhotoList; className?: string }) => {
  const page = usePage();
  const nameOf = (address: string) => `图片${photos.addresses.indexOf(address) + 1}`;
  return (
    <SortableItems
      items={photos.addresses}
      idOf={address => address}
      nameOf={nameOf}
      onSort={addresses => photos.set(addresses)}
      className={`grid grid-cols-3 gap-6 ${className}`}
      end={
        !photos.isFull && (
          <li>
            <button
              type="button"
              aria-label="添加图片"
              className="block w-full"
              onClick={() => photos.add(page.signal)}
            >
              <AssetImage name="add_photo2.png" className="aspect-square w-full" />
            </button>
          </li>
        )
      }
    >
      {address => (
        <>
          <button
            type="button"
            aria-label={nameOf(address)}
            className="block w-full"
            onClick={() => PhotoGallery.showOne({ url: address })}
          >
            <NetworkImage src={address} className="aspect-square w-full rounded-4" />
          </button>
          <button
            type="button"
            data-closer
            aria-label={`删除${nameOf(address)}`}
            className="touch-40 absolute top-0 right-0"
            onClick={() => photos.remove(address)}
          >
            <AssetImage name="delete_image.png" width={22} />
          </button>
        </>
      )}
    </SortableItems>
  );
});
