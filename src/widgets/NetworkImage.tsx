import { useState } from 'react';
import { AssetImage } from './AssetImage';

interface Props {
  src: string | null | undefined;
  /** The picture of the app's own that stands for a missing one. By default a grey box does. */
  fallback?: string;
  alt?: string;
  /** Size and shape. The picture covers its box unless a class says otherwise. */
  className?: string;
}

/** A picture from the web, with a grey box in its place until it has loaded. */
export function NetworkImage({ src, fallback, alt = '', className = '' }: Props) {
  const [failed, setFailed] = useState<string>();
  if (!src || src === failed) {
    if (fallback) return <AssetImage name={fallback} alt={alt} className={className} />;
    return <span className={`block bg-hollow ${className}`} />;
  }
  return (
    <img
      key={src}
      src={src}
      alt={alt}
      loading="lazy"
      draggable={false}
      className={`network-image ${className}`}
      // Lists have thousands of pictures: the grey box goes without another drawing.
      onLoad={event => event.currentTarget.toggleAttribute('data-loaded', true)}
      onError={() => setFailed(src)}
    />
  );
}
