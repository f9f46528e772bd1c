import { expect, test } from 'vitest';
import { Rows } from '../../plans/Rows';
import { PlanGroups } from './PlanGroups';

const plans = (...rows: [planId: number, expertId: string, sportsId: number][]) =>
  rows.map(([planId, expertId, sportsId]) => new Rows({ planId, expertId, sportsId }));

test('plans of one expert and sport stand together as long as nothing comes between them', () => {
  const groups = new PlanGroups().of(
    plans([1, 'a', 1], [2, 'a', 1], [3, 'b', 1], [4, 'a', 1], [5, 'a', 2], [6, 'a', 2]),
  );
  expect(groups.map(group => group.plans.map(({ id }) => id))).toEqual([[1, 2], [3], [4], [5, 6]]);
});

test('a group stays open until it gets other plans', () => {
  const groups = new PlanGroups();
  const [group] = groups.of(plans([1, 'a', 1], [2, 'a', 1]));
  group!.fold.toggle();
  const [same, other] = [plans([1, 'a', 1], [2, 'a', 1]), plans([1, 'a', 1], [3, 'a', 1])].flatMap(rows =>
    groups.of(rows),
  );
  expect(same!.fold).toBe(group!.fold);
  expect(other!.fold.expanded).toBe(false);
});
