import type { Page } from '../core/Page';
import { pages } from '../core/pages';
import type { NewsEntity } from './NewsEntity';

/** The layout that only videos have. */
const videoNews = 4;

/** Opens an article, post or video, which has another page for users who have only the news. */
export function openNews({ id, imgStyle }: NewsEntity, classId: number | null, simple = false) {
  const [video, article] = simple
    ? (['/zixun/video', '/zixun/detial'] as const)
    : (['/home/videoNews', '/home/news'] as const);
  // One may open over another, but not over itself.
  const again = (top: Page | undefined) => top?.args !== id;
  void pages.push(imgStyle === videoNews ? video : article, { args: id, params: { classId: String(classId) }, again });
}
