import type { ComponentProps } from 'react';
import { breakable } from './breakable';
import { HtmlView } from './HtmlView';
import './htmlText.css';

interface Props extends Omit<ComponentProps<typeof HtmlView>, 'html'> {
  html: string | null | undefined;
  /** How far paragraphs and pictures stand apart, whatever lies between them. Without it, only the text itself parts them. */
  gap?: number;
}

/** A longer text that somebody has written: justified, its pictures as wide as the text if they open on a tap. */
export const HtmlText = ({ html, gap, className = '', ...props }: Props) => (
  <HtmlView
    {...props}
    html={breakable(gap === undefined ? (html ?? '') : apart(html ?? ''))}
    className={`html-text ${className}`}
    style={{ '--gap': `${gap ?? 0}px` }}
  />
);

/** A picture behind a text gets a paragraph of its own, and none is there just to keep a distance. */
const apart = (html: string) =>
  html.replaceAll('<p>&nbsp;</p>', '').replace(/(<p\b[^<>]*>[^<>]+)(?=<img)/g, '$1</p><p>');
