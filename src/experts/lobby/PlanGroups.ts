import { action, compareShallow, observable } from 'mobx';
import type { Rows } from '../../plans/Rows';

/** How a group of plans is shown. */
class GroupFold {
  /** Whether all plans are shown, and not only one that chance has picked. */
  @observable accessor expanded = false;
  readonly picked: number;

  constructor(count: number) {
    this.picked = Math.floor(Math.random() * count);
  }

  @action toggle = () => void (this.expanded = !this.expanded);
}

/** Plans that stand together in a list and are by one expert about one sport. */
export interface PlanGroup {
  id: string;
  plans: readonly Rows[];
  fold: GroupFold;
}

/** Groups the plans of a list. A group that comes again with the same plans is shown as it was. */
export class PlanGroups {
  readonly #known = new Map<string, PlanGroup>();

  of = (plans: readonly Rows[]) =>
    runsOf(plans).map(run => {
      const id = run.map(plan => plan.id).join();
      const known = this.#known.get(id);
      if (known && compareShallow(known.plans, run)) return known;
      const group = { id, plans: run, fold: known?.fold ?? new GroupFold(run.length) };
      this.#known.set(id, group);
      return group;
    });
}

const runsOf = (plans: readonly Rows[]) =>
  plans.reduce<Rows[][]>((runs, plan) => {
    const last = runs.at(-1);
    const [before] = last ?? [];
    if (before?.sportsId === plan.sportsId && before.expertId === plan.expertId) last!.push(plan);
    else runs.push([plan]);
    return runs;
  }, []);
