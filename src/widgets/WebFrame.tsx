import { useEffect, useRef } from 'react';
import { doJump } from '../utils/jump';

interface Props {
  url: string;
  /** Whether a long press on the page does nothing. Only our own pages let us see to it. */
  longpress?: boolean;
}

/** Shows a web page, whose scripts send the app jumps by posting their text to the window around them. */
export function WebFrame({ url, longpress = false }: Props) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const listener = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') void doJump(data);
    };
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  if (!/^https?:\/\//.test(url)) return null;
  return (
    <iframe
      ref={frame}
      title="网页"
      src={url}
      className="size-full"
      // All but leading the app itself away.
      sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads"
      allow="fullscreen"
      onLoad={event => {
        const page = event.currentTarget.contentDocument;
        if (longpress) page?.addEventListener('contextmenu', press => press.preventDefault());
      }}
    />
  );
}
