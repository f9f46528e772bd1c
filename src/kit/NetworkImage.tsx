import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { network } from '../platform/network';
import { imagePath } from './imagePath';
import { refreshed } from './list/refreshed';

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

/**
 * A picture from the web, with a grey box in its place until it has loaded. One that has failed gets another chance when
 * the user refreshes a list, and when there is a connection again.
 */
export function NetworkImage(props: Props) {
  const { src, fallback, instead, alt = '', className = '' } = props;
  const [failed, setFailed] = useState<Props['src']>();
  if (src && src === failed) {
    return (
      <>
        <NetworkImage {...props} src={null} />
        <Retry onRetry={() => setFailed(null)} />
      </>
    );
  }
  const shown = src || (fallback && imagePath(fallback));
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

function Retry({ onRetry }: { onRetry: () => void }) {
  const retry = useEffectEvent(onRetry);
  // A covered page doesn't hear of the connection that returns.
  const known = useRef(network.connection);
  useEffect(() => {
    const waiting = new AbortController();
    const follow = () => {
      const { connection } = network;
      if (connection !== known.current && connection !== 'none') retry();
      known.current = connection;
    };
    follow();
    refreshed.listen(() => retry(), waiting.signal);
    network.onChange(follow, waiting.signal);
    return () => waiting.abort();
  }, []);
  return null;
}
