import { useEffect, useRef, useState } from 'react';
import { LoadingSpinner } from '../LoadingSpinner';
import { PhotoZoom } from './PhotoZoom';

/** A picture as large as the screen allows. Fingers zoom it, and it shrinks back when another one is shown. */
export function ZoomPhoto({ src, shown }: { src: string; shown: boolean }) {
  const frame = useRef<HTMLDivElement>(null);
  const picture = useRef<HTMLImageElement>(null);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  useEffect(() => {
    if (state !== 'loaded' || !shown) return;
    const listening = new AbortController();
    const zoom = new PhotoZoom(frame.current!, picture.current!, listening.signal);
    return () => {
      listening.abort();
      zoom.reset();
    };
  }, [state, shown]);

  return (
    <div
      ref={frame}
      className="flex size-full shrink-0 touch-pan-x snap-center snap-always items-center justify-center overflow-hidden"
    >
      {state === 'loading' && <LoadingSpinner size={40} className="absolute text-white" />}
      {state === 'failed' && <p className="absolute text-white">图片加载失败</p>}
      <img
        ref={picture}
        src={src}
        alt="图片"
        loading="lazy"
        draggable={false}
        className={`max-h-full max-w-full transition-transform ${state === 'loaded' ? '' : 'invisible'}`}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
    </div>
  );
}
