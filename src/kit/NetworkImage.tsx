import { type ReactNode, useState } from 'react';
import { imagePath } from './imagePath';

interface Props {
  src: string | null | undefined;
  /** The picture of the app's own that stands for a missing one. By default a grey box does. */
  fallback?: string;
  /** What else stands for a missing one, such as a name. */
  instead?: ReactNode;
  alt?: string;
  /** Size and shape. The picture covers its box unless a class says otherwise. */
  className?: string;
}

/** A picture from the web, with a grey box in its place until it has loaded. */
export function NetworkImage({ src, fallback, instead, alt = '', className = '' }: Props) {
  const [failed, setFailed] = useState<Props['src']>();
  const shown = src && src !== failed ? src : fallback && imagePath(fallback);
  if (!shown && instead !== undefined) return instead;
  if (!shown) return <span className={`network-image block ${className}`} />;
  return (
    <img
      key={shown}
      src={shown}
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
