import { action, observable } from 'mobx';
import { whole } from '../core/args';
import { Controller, container } from '../core/Container';
import { FeatureSwitches } from '../resources/FeatureSwitches';

declare module '../core/Container' {
  interface Registry {
    ExpertTabController: ExpertTabController;
  }
}

/** The parts of the tab 方案, each with the controller that refreshes it. */
const parts = [
  { key: 'top', name: '榜单', route: '/home/expert/top', controller: 'ExpertRankController' },
  { key: 'expert', name: '专家', route: '/expert', controller: 'ExpertLobbyController' },
  { key: 'plan_form', name: '计划单', route: '/expert/planForm', controller: 'PlanFormController' },
] as const;

/** The bottom tab 方案: the rankings, the plans of all experts and, if the server wants, the plan forms. */
export class ExpertTabController extends Controller {
  readonly parts = parts.filter(({ key }) => key !== 'plan_form' || FeatureSwitches.planForm);
  @observable accessor tabIndex = 1;

  get current() {
    return this.parts[this.tabIndex]!;
  }

  get currentRoute() {
    return this.current.route;
  }

  /** Opens a part by its number, which may come from the server: any other value opens none. */
  @action toIndex = (index: unknown) => {
    try {
      const wanted = whole(index, 'part');
      if (this.parts[wanted]) this.tabIndex = wanted;
    } catch {
      // The tab stays where it is.
    }
  };

  doRefresh = () => container.tryFind(this.current.controller)?.doRefresh();
}
