import { expect, test } from 'vitest';
import { FeatureOrderEntity, PlanFormOrderEntity } from './OrderRecordEntity';

test('orders tell the same in their own words', () => {
  const feature = new FeatureOrderEntity({ id: '1', expertId: 'x', tagKey: '8', title: '精选2串1', status: 1 });
  expect(feature).toMatchObject({ expertId: '8', expertLogo: null, expertName: '精选2串1', status: 1 });
  expect(new PlanFormOrderEntity({ expertId: 'x', status: 1, state: 2 })).toMatchObject({ expertId: 'x', status: 2 });
});

test.each([
  [8, { matchList: [{ homeName: 'a' }, { homeName: 'b' }] }, ['a', 'b']],
  [9, { homeName: 'a' }, ['a']],
  [null, { homeName: 'a' }, ['a']],
  [8, null, []],
])('an order of the AI model %s has picks', (aiType, rltDot, names) => {
  const { content } = new FeatureOrderEntity({ content: { aiType, rltDot } });
  expect(content!.picks.map(({ homeName }) => homeName)).toEqual(names);
});
