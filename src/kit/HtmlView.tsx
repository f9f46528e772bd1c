import type { DOMPurify } from 'dompurify';
import { type MouseEvent, useLayoutEffect, useRef } from 'react';
import { log } from '../core/log';
import { fetchAhead, loadScript } from '../platform/loadScript';
import { doJump, toRoute } from './jump';
import { PhotoGallery } from './photo/PhotoGallery';

/** What may not stand in a text: it could lead the user's words or taps elsewhere. */
const forbidden = ['form', 'input', 'textarea', 'select', 'button', 'style', 'map', 'area'];

const options = { USE_PROFILES: { html: true }, FORBID_TAGS: forbidden, RETURN_DOM_FRAGMENT: true } as const;

let purifier: DOMPurify | undefined;

async function loadPurifier() {
  purifier ??= (await import('dompurify')).default;
}

/** Gets ready what every text needs before it shows. Whoever knows that one will come saves the wait. */
export const fetchPurifier = () => fetchAhead(loadPurifier);

interface Props {
  html: string;
  /** Whether its links open, in the app; or what a tap on one does with its address. */
  links?: boolean | ((address: string) => unknown);
  /** Whether a tap shows a picture on the whole screen. */
  photos?: boolean;
  className?: string;
  style?: Readonly<Record<`--${string}`, string>>;
}

/** Shows HTML that the server sends, without what could harm. */
export function HtmlView({ html, links = true, photos = false, className = '', style }: Props) {
  const view = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const show = () => {
      const content = purifier!.sanitize(html, options);
      // Without a text, their address would be read out.
      for (const picture of content?.querySelectorAll<HTMLImageElement>('img:not([alt])') ?? []) picture.alt = '图片';
      view.current!.replaceChildren(content ?? '');
    };
    // At once, or what stands below would be pushed down.
    if (purifier) return show();
    const showing = new AbortController();
    loadScript(loadPurifier, showing.signal)
      .then(() => showing.signal.aborted || show())
      .catch(error => log('html', error));
    return () => showing.abort();
  }, [html]);

  return (
    <div
      ref={view}
      // Containment keeps the text from covering anything else on the page.
      className={`wrap-break-word contain-content ${links ? 'html-links' : ''} ${className}`}
      style={style}
      data-photos={photos || undefined}
      onClick={event => {
        followLink(event, links === true ? openLink : links || undefined);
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

/** A link names a route, or is whatever a jump may be. */
const openLink = (address: string) => (address.startsWith('/') ? toRoute(address) : doJump(address));

function followLink(event: MouseEvent, open?: (address: string) => unknown) {
  // Whatever the browser takes for a link, it would open in the place of the app.
  const link = (event.target as Element).closest('a, :any-link');
  if (!link) return;
  event.preventDefault();
  open?.(link.getAttribute('href') ?? '');
}
