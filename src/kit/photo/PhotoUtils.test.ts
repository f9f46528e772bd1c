import { expect, test } from 'vitest';
import { qualityOf, scaleOf } from './jpeg';
import { needsSettings } from './PhotoUtils';

const android12 = { release: 12, isHarmony: false };
const android14 = { release: 14, isHarmony: false };
const harmony = { release: 0, isHarmony: true };

test.each([
  ['denied', 'storage', android12, true],
  ['denied', 'photos', android14, false],
  ['denied', 'storage', harmony, true],
  ['permanentlyDenied', 'photos', android14, true],
  ['permanentlyDenied', 'storage', harmony, true],
  ['permanentlyDenied', 'camera', android14, true],
  ['permanentlyDenied', 'camera', harmony, false],
  ['restricted', 'camera', android12, false],
  ['granted', 'photos', android12, false],
] as const)('a permission that is %s for %s on %o leads to the settings: %s', (permission, source, system, leads) => {
  expect(needsSettings(permission, source, system)).toBe(leads);
});

test('larger files lose more quality, and no picture grows', () => {
  expect([10_383_360, 10_383_361, 15_575_040, 15_575_041].map(qualityOf)).toEqual([0.95, 0.9, 0.9, 0.8]);
  expect([scaleOf(3840, 1080), scaleOf(3840, 2160), scaleOf(800, 600)]).toEqual([1, 0.5, 1]);
});
