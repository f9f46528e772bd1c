import { type MouseEvent, useEffect, useRef } from 'react';
import { log } from '../core/log';
import { loadScript } from '../platform/loadScript';
import { jumpWithJsonStr } from './jump';
import { PhotoGallery } from './photo/PhotoGallery';

/** What may not stand in a text: it could lead the user's words or taps elsewhere. */
const forbidden = ['form', 'input', 'textarea', 'select', 'button', 'style', 'map', 'area'];

interface Props {
  html: string;
  /** Whether its links open, in the app. */
  links?: boolean;
  /** Whether a tap shows a picture on the whole screen. */
  photos?: boolean;
  className?: string;
}

/** Shows HTML that the server sends, without what could harm. */
export function HtmlView({ html, links = true, photos = false, className = '' }: Props) {
  const view = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const showing = new AbortController();
    loadScript(() => import('dompurify'), showing.signal)
      .then(({ default: purifier }) => {
        const options = { USE_PROFILES: { html: true }, FORBID_TAGS: forbidden, RETURN_DOM_FRAGMENT: true } as const;
        if (!showing.signal.aborted) view.current!.replaceChildren(purifier.sanitize(html, options) ?? '');
      })
      .catch(error => log('html', error));
    return () => showing.abort();
  }, [html]);

  return (
    <div
      ref={view}
      // Containment keeps the text from covering anything else on the page.
      className={`contain-content ${links ? '[&_a]:text-brand' : ''} ${className}`}
      onClick={event => {
        followLink(event, links);
        if (photos) showPhoto(event);
      }}
      onErrorCapture={({ target }) => (target as Element).remove()}
    />
  );
}

function showPhoto({ target }: MouseEvent) {
  const photo = (target as Element).closest('img:not(a *)');
  if (photo) void PhotoGallery.showOne({ url: (photo as HTMLImageElement).src });
}

function followLink(event: MouseEvent, opens: boolean) {
  // Whatever the browser takes for a link, it would open in the place of the app.
  const link = (event.target as Element).closest('a, :any-link');
  if (!link) return;
  event.preventDefault();
  if (opens) jumpWithJsonStr(JSON.stringify({ path: link.getAttribute('href') ?? '' }));
}
