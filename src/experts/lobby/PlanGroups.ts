import { action, observable } from 'mobx';
import type { Rows } from '../../plans/Rows';

/** How a group of plans is shown. */
export class GroupFold {
  /** Whether all plans are shown, and not only one that chance has picked. */
  @observable accessor expanded = false;
  readonly picked: number;

  constructor(count: number) {
    this.picked = Math.floor(Math.random() * count);
  }

  @action toggle = () => void (this.expanded = !this.expanded);
}

/** Plans that stand together in a list and are by one expert about one sport. */
export class PlanGroup {
  constructor(
    readonly id: string,
    readonly plans: readonly Rows[],
    readonly fold: GroupFold,
  ) {}
}

/** Groups the plans of a list. A group that comes again with the same plans is shown as it was. */
export class PlanGroups {
  readonly #folds = new Map<string, GroupFold>();

  of(plans: readonly Rows[]): PlanGroup[] {
    return runsOf(plans).map(run => {
      const id = run.map(({ planId }) => planId).join();
      const fold = this.#folds.get(id) ?? new GroupFold(run.length);
      this.#folds.set(id, fold);
      return new PlanGroup(id, run, fold);
    });
  }
}

const runsOf = (plans: readonly Rows[]) =>
  plans.reduce<Rows[][]>((runs, plan) => {
    const last = runs.at(-1);
    const [before] = last ?? [];
    if (before?.sportsId === plan.sportsId && before.expertId === plan.expertId) last!.push(plan);
    else runs.push([plan]);
    return runs;
  }, []);
