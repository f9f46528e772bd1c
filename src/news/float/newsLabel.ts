import { charactersOf } from '../../core/charactersOf';
import type { NewsEntity } from '../NewsEntity';

const article = 1;
const length = 50;

/** What a kept article is called: its title, or the beginning of a post. */
export function newsLabel({ type, title, content }: NewsEntity) {
  if (type === article) return title ?? '';
  if (!content) return '分享图片';
  return charactersOf(content.replace(/\s+\n|\n\s/g, ''))
    .slice(0, length)
    .join('');
}
