import { expect, test } from 'vitest';
import type { Plan } from '../plans/Plan.ts';
import { ExpertRecord } from './ExpertRecord.ts';

const plans = (count: number, result: number, profit: number) =>
  Array.from({ length: count }, () => ({ end: 0, ending: { result, profit } }) as Plan);

test('a percentage that is cut to a whole number loses nothing', () => {
  expect(Math.floor(new ExpertRecord(plans(1, 1, 1.15), 0).back().percent)).toBe(115);
  expect(Math.floor(new ExpertRecord([...plans(29, 1, 2), ...plans(21, 2, 0)], 0).hits().percent)).toBe(58);
});
