import { beforeEach, expect, test, vi } from 'vitest';
import { pages } from '../../core/pages';
import { NewsEntity } from '../NewsEntity';
import { FloatDropTarget } from './FloatDropTarget';
import { NewsFloatWindow } from './NewsFloatWindow';

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
});

test('keeps five articles, each once, and says why it refuses one', async () => {
  const refuses = async (id: number) => {
    const added = NewsFloatWindow.addNews(new NewsEntity({ id }));
    await vi.advanceTimersByTimeAsync(100);
    expect(pages.top?.kind).toBe('dialog');
    pages.pop();
    expect(await added).toBe(false);
  };
  expect(await NewsFloatWindow.addNews(new NewsEntity({ id: 1 }))).toBe(true);
  await refuses(1);
  for (const id of [2, 3, 4, 5]) await NewsFloatWindow.addNews(new NewsEntity({ id }));
  await refuses(6);
  NewsFloatWindow.expand(true);
  NewsFloatWindow.delNews(6);
  expect(NewsFloatWindow.expanded).toBe(true);
  NewsFloatWindow.delNews(3);
  expect(NewsFloatWindow.expanded).toBe(false);
  expect(NewsFloatWindow.news.map(news => news.id)).toEqual([1, 2, 4, 5]);
});

test.each([
  [300, 780, 999, true],
  [300, 780, 1000, false],
  [300, 400, 0, false],
])('an article dropped at %i, %i that closes %i ms later is collected: %s', (x, y, later, collected) => {
  FloatDropTarget.updateDragging(true);
  FloatDropTarget.updateDragPoint({ x, y, width: 390, height: 800 });
  FloatDropTarget.updateDragging(false);
  vi.advanceTimersByTime(later);
  expect(FloatDropTarget.needCollect).toBe(collected);
});
