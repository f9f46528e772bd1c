/*
 * Checks how mixedPublications sorts entries into classes, tells them apart and decides whether
 * more will follow.
 */
import { expect, test } from 'vitest';
import { NewsEntity } from '../../news/NewsEntity';
import { Rows } from '../../plans/Rows';
import { mixedPublications, pageSize } from './Publication';
import { SubsArticleItemEntity } from './SubsArticleItemEntity';

test('mixed publications keep their kinds, those of unknown kinds only count', () => {
  const entries = [
    { type: 1, data: { id: 5, title: '战报' } },
    { type: 4, data: { id: 5 } },
    { type: 2, data: { planId: 5 } },
    { type: 3, data: { id: 5 } },
  ];
  const { rows } = mixedPublications(entries, '');
  expect(rows.map(({ item }) => item.constructor)).toEqual([NewsEntity, Rows, SubsArticleItemEntity]);
  // The entries share the number 5, so the kind in front, as in 1-5 and 3-5, keeps the ids apart.
  expect(new Set(rows.map(({ id }) => id)).size).toBe(3);
  // Whether more follows is judged before unknown kinds are dropped: 30 of them promise another
  // page, 29 don't.
  const unknown = [pageSize, pageSize - 1].map(count => mixedPublications(Array(count).fill(entries[1]), ''));
  expect(unknown).toMatchObject([
    { rows: [], more: true },
    { rows: [], more: false },
  ]);
});
