import { expect, test } from 'vitest';
import { seasonLabel } from './seasonLabel';

test.each([
  ['2023-2024', '23/24'],
  ['2024', '2024'],
  ['2024-25', '2024-25'],
  [null, ''],
])('the season %s reads %s', (season, label) => {
  expect(seasonLabel(season)).toBe(label);
});
