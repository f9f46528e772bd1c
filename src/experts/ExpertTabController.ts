import { container } from '../core/Container';
import { PartsController } from '../kit/tabs/PartsController';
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

type Part = (typeof parts)[number];

/** The bottom tab 方案: the rankings, the plans of all experts and, if the server wants, the plan forms. */
export class ExpertTabController extends PartsController<Part> {
  constructor() {
    super(
      parts.filter(({ key }) => key !== 'plan_form' || FeatureSwitches.planForm),
      1,
    );
  }

  get currentRoute() {
    return this.current.route;
  }

  doRefresh = () => container.tryFind(this.current.controller)?.doRefresh();
}
