import { expect, test } from 'vitest';
import { wholePercent } from './wholePercent';

test('cuts a share to whole percent, without the noise of fractions', () => {
  expect([1.15, 1.256, 0.29, 2, null].map(wholePercent)).toEqual([115, 125, 29, 200, 0]);
});
