import { expect, test } from 'vitest';
import { SubsArticleEntity } from './SubsArticleEntity';

test.each([
  [{ subsPrice: '76', subsDayTime: '7天' }, '76球币/7天'],
  [{ subsPrice: '76球币', subsDayTime: '7天' }, '76球币/7天'],
  [{ subsPrice: '0球币' }, '限时免费'],
  [{ subsPrice: '76' }, ''],
  [{ subsDayTime: '7天' }, ''],
])('%j costs "%s"', (fields, line) => {
  expect(new SubsArticleEntity(fields).priceLine).toBe(line);
});

test('the paid text shows only to who may read it', () => {
  const texts = { summary: '<p>a</p>', content: '<p>b</p>' };
  const shown = (fields: object) => new SubsArticleEntity({ ...texts, ...fields }).html;
  expect([shown({ read: true }), shown({ read: false }), shown({})]).toEqual([
    '<p>a</p><p>b</p>',
    '<p>a</p>',
    '<p>a</p>',
  ]);
});
