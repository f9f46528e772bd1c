import { action, observableRef } from 'mobx';
import { wait } from '../../core/wait';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import type { NewsEntity } from '../NewsEntity';
import { openNews } from '../openNews';

const capacity = 5;

/** Keeps articles for later, as long as the app runs. */
export class NewsFloatWindow {
  @observableRef static accessor news: readonly NewsEntity[] = [];
  /** Whether the list is open in place of the bubble. */
  @observableRef static accessor expanded = false;

  static existNews(id: number) {
    return NewsFloatWindow.news.some(news => news.id === id);
  }

  /** Tells whether the article was added; the user learns why it was not. */
  static async addNews(news: NewsEntity | null | undefined) {
    if (!news) return false;
    const known = NewsFloatWindow.existNews(news.id ?? 0);
    if (!known && NewsFloatWindow.news.length < capacity) {
      NewsFloatWindow.#keep([...NewsFloatWindow.news, news]);
      return true;
    }
    await wait(100);
    if (known) await ConfirmDialog.alert('已存在于浮窗中');
    else await ConfirmDialog.single('当前浮窗已满，管理后可继续添加', { confirmText: '我知道了' });
    return false;
  }

  static delNews(id: number) {
    if (NewsFloatWindow.existNews(id)) NewsFloatWindow.#keep(NewsFloatWindow.news.filter(news => news.id !== id));
  }

  /** Removes an article from the open list, which stays open for the others. */
  @action static remove(news: NewsEntity) {
    NewsFloatWindow.news = NewsFloatWindow.news.filter(other => other !== news);
    if (!NewsFloatWindow.news.length) NewsFloatWindow.expanded = false;
  }

  @action static expand(expanded: boolean) {
    NewsFloatWindow.expanded = expanded;
  }

  static open(news: NewsEntity) {
    NewsFloatWindow.expand(false);
    openNews(news, news.classId);
  }

  @action static #keep(news: readonly NewsEntity[]) {
    NewsFloatWindow.news = news;
    NewsFloatWindow.expanded = false;
  }
}
