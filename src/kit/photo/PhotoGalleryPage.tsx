import { type MouseEvent, useLayoutEffect, useRef, useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { OptionSheet } from '../sheet/OptionSheet';
import { useLongPress } from '../useLongPress';
import { saveToAlbum } from './saveToAlbum';
import { ZoomPhoto } from './ZoomPhoto';

export interface GalleryArgs {
  images: readonly string[];
  index: number;
  /** Whether the pictures stand alone or before the page, as a single one does. */
  alone: boolean;
}

/** How long a tap waits for the second one, which zooms. */
const doubleTap = 300;

/** Pictures to leaf through. A tap closes them, a long press offers to save the one that is shown. */
export default function PhotoGalleryPage() {
  const page = usePage<GalleryArgs>();
  const { images, alone } = page.args;
  const [index, setIndex] = useState(page.args.index);
  const pictures = useRef<HTMLDivElement>(null);
  const closing = useRef(0);

  useLayoutEffect(() => {
    pictures.current!.scrollLeft = page.args.index * pictures.current!.clientWidth;
  }, [page]);

  const press = useLongPress(async () => {
    if ((await OptionSheet.show(['保存到相册'])) === 0) await saveToAlbum(images[index]!);
  });

  function tap({ detail }: MouseEvent) {
    clearTimeout(closing.current);
    if (detail === 1) closing.current = window.setTimeout(() => page.close(), doubleTap);
  }

  return (
    <div
      role="dialog"
      aria-modal
      aria-label="图片"
      className={`absolute inset-0 text-white ${alone ? 'bg-black' : ''}`}
      onClick={tap}
      {...press}
    >
      <div
        ref={pictures}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: keys leaf through the pictures, too
        tabIndex={0}
        className="hide-bar flex h-full snap-x snap-mandatory overflow-x-auto overflow-y-hidden"
        onScroll={({ currentTarget: { scrollLeft, clientWidth } }) => setIndex(Math.round(scrollLeft / clientWidth))}
      >
        {images.map((image, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice
          <ZoomPhoto key={i} src={image} shown={i === index} />
        ))}
      </div>
      {alone && (
        <p className="pointer-events-none absolute inset-x-0 bottom-[calc(16px+env(safe-area-inset-bottom))] text-center font-medium text-16">
          {index + 1}/{images.length}
        </p>
      )}
    </div>
  );
}
