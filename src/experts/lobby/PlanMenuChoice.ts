import type { PlanFilter } from '../../plans/PlanApi';
import type { Filter } from '../../plans/PlanSearchParamsEntity';

/** What the plans of the football tab are limited to. */
export interface PlanMenuChoice {
  /** The key that the server knows it by; none for all plans. */
  key: keyof PlanFilter | null;
  type: string | null;
  /** Stands in the tab. */
  label: string;
}

export const allPlans: PlanMenuChoice = { key: null, type: null, label: '足球' };

/** A choice of the menu. One without a name leaves the tab its label. */
export const choiceOf = (key: keyof PlanFilter, { type, name }: Filter, before: PlanMenuChoice): PlanMenuChoice => ({
  key,
  type,
  label: name || before.label,
});

export const filterOf = ({ key, type }: PlanMenuChoice): PlanFilter => (key ? { [key]: type } : {});
