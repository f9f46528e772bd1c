import { expect, test, vi } from 'vitest';
import { NewsEntity } from './NewsEntity';

test('related articles are read with theirs, and a missing list is none at all', () => {
  const news = new NewsEntity({ id: 1, hrefList: [], list: [{ id: 2, list: [{ id: 3 }] }] });
  expect(news.list?.[0]?.list?.[0]).toBeInstanceOf(NewsEntity);
  expect([news.hrefList, news.matchList]).toEqual([[], null]);
});

test('what a search has found tells how long ago it was published', () => {
  vi.useFakeTimers({ now: new Date('2026-03-05T20:31:30') });
  const found = { id: 1, img: 'a.png', publisherName: '老顾', publishTime: '2026-03-05 20:30:00' };
  const same = { id: 1, imgs: 'a.png', publicerName: '老顾', publicTime: '1分钟前' };
  expect(NewsEntity.fromJsonSearch(found).toJson()).toEqual(new NewsEntity(same).toJson());
  expect(NewsEntity.fromJsonSearch({ id: 1, publishTime: '昨天' }).publicTime).toBeNull();
});
