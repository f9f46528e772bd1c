import { charactersOf } from '../../core/charactersOf';
import type { NewsEntity } from '../NewsEntity';

const article = 1;
const length = 50;

/** What a kept article is called: its title, or the beginning of a post or of what is said about a video. */
export function newsLabel({ type, title, content, isPost }: NewsEntity) {
  if (type === article) return title ?? '';
  const text = isPost ? content : textOf(content ?? '');
  if (!text) return '分享图片';
  return charactersOf(text.replace(/\s+\n|\n\s/g, ''))
    .slice(0, length)
    .join('');
}

const textOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body.textContent;
