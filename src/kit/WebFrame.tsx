import { runInAction } from 'mobx';
import { useEffect, useRef } from 'react';
import { usePage } from '../core/PageStackView';
import { isWebAddress } from '../platform/browser';
import { doJump } from './jump';

const sandbox =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads';

interface Props {
  url: string;
  /** Whether a long press on the page does nothing. Only pages of our own origin let us see to it. */
  longpress?: boolean;
}

/**
 * Shows a web page, whose scripts may send the app jumps: `WEB_VTL.postMessage(jump)` on pages of our own origin,
 * `parent.postMessage(jump, '*')` on any other.
 */
export function WebFrame({ url, longpress = false }: Props) {
  const page = usePage();
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const listener = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') void doJump(data);
    };
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  // The frame's steps come into the history without an event.
  useEffect(() => {
    const lengths = () => `${history.length} ${navigation.entries().length}`;
    let known = lengths();
    const timer = setInterval(() => {
      if (lengths() !== known) runInAction(() => page.historyEntries++);
      known = lengths();
    }, 200);
    return () => clearInterval(timer);
  }, [page]);

  if (!isWebAddress(url)) return null;
  return (
    <iframe
      ref={frame}
      title="网页"
      src={url}
      className="size-full"
      // Pages of others may do all but lead the app itself away.
      {...(!url.startsWith(`${location.origin}/`) && { sandbox })}
      allow="fullscreen"
      onLoad={event => {
        const page = event.currentTarget.contentDocument?.defaultView;
        if (!page) return;
        Object.assign(page, { WEB_VTL: { postMessage: doJump } });
        if (longpress) page.addEventListener('contextmenu', press => press.preventDefault());
      }}
    />
  );
}
