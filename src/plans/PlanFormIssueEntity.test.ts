import { afterEach, expect, test, vi } from 'vitest';
import { PlanFormIssueEntity } from './PlanFormIssueEntity';

afterEach(() => void vi.useRealTimers());

test('tells buyers until when an issue is sold', () => {
  vi.useFakeTimers({ now: new Date(2026, 0, 31, 20, 0) });
  const deadline = (matchTime: string) => new PlanFormIssueEntity({ matchTime }).matchTime;
  expect(deadline('2026-01-31 20:30:00')).toBe('今天20:30截止');
  expect(deadline('2026-02-01 09:05:00')).toBe('明天09:05截止');
  expect(deadline('2026-02-28 20:30:00')).toBe('28 20:30截止');
  expect(deadline('2026-01-31 20:00:00')).toBe('已结束');
  expect(() => deadline('soon')).toThrow();
});

test('promises what the present stage returns at least', () => {
  const list = [
    { stage: 1, profitMin: 1.1 },
    { stage: 2, profitMin: 1.8 },
    { stage: 2, profitMin: 2.5 },
  ];
  expect(new PlanFormIssueEntity({ issueStage: 2, list }).minReturn).toBe(1.8);
  expect(new PlanFormIssueEntity({ issueStage: 3, list }).minReturn).toBeNull();
  expect(new PlanFormIssueEntity().minReturn).toBeNull();
});
