import { imagePath } from './imagePath';

interface Props {
  /** The file name, such as "close.png". */
  name: string;
  /**
   * By default the picture has its own width, and the height that fits. A tinted one is as high as it is wide. One that is
   * much wider needs its height as well, or it takes too much room until it has loaded.
   */
  width?: number;
  height?: number;
  /** Fills the picture's shape with a colour. */
  tint?: string;
  /** Says what the picture tells. Most only repeat the text beside them. */
  alt?: string;
  className?: string;
}

/** A picture of the app's own. */
export function AssetImage({ name, width, height, tint, alt = '', className = '' }: Props) {
  const src = imagePath(name);
  const shape = `url("${src}") center / contain no-repeat`;
  if (!tint) {
    // The pictures hold three pixels for each logical one, which only tells where no size is given.
    const srcSet = width === undefined && height === undefined ? `${src} 3x` : undefined;
    // Most are icons, as high as wide: so much room is held until a picture has loaded.
    const style = { width, height, aspectRatio: width && 'auto 1' };
    return <img src={src} srcSet={srcSet} alt={alt} className={className} style={style} draggable={false} />;
  }
  return (
    <span
      role="img"
      aria-label={alt}
      aria-hidden={!alt}
      className={`block shrink-0 ${className}`}
      // Older web views know it only by this name.
      style={{ width, height: height ?? width, background: tint, WebkitMask: shape }}
    />
  );
}
