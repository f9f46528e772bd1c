import { action, computed, observable } from 'mobx';
import { User } from '../../account/User';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { toChn } from '../../core/text';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { WheelPicker } from '../../kit/sheet/WheelPicker';
import { PlanApi } from '../PlanApi';
import type { PlanFormEntity } from '../PlanFormEntity';

declare module '../../core/Container' {
  interface Registry {
    /** Looked up by whoever refreshes the list from outside. */
    PlanFormController: PlanFormController;
  }
}

/** The stages that can be chosen alone. */
const stages = [1, 2, 3, 4];

/** A tab with plan forms, all of them or those in one stage. */
export class PlanFormTab {
  @observable private accessor chosen = 0;
  readonly forms: Loaded<readonly PlanFormEntity[]>;
  readonly handle = new RefreshHandle(() => this.forms.reload());

  constructor(
    readonly title: string,
    /** The tab's number for the server. */
    type: number,
    /** Whether it tells of the user: others have nothing in it. */
    readonly personal = false,
  ) {
    this.forms = new Loaded(
      async how => {
        // A list that is only brought up to date keeps its stage.
        if (!how.quiet) this.choose(0);
        return personal && !User.isLogin ? [] : PlanApi.getPlanForm(type, null, how);
      },
      { personal: personal || 'partly' },
    );
  }

  /** The stages in which there is something, after 0 for all. */
  @computed private get choices() {
    const { value } = this.forms;
    return [0, ...stages.filter(stage => !value || value.some(form => form.stage === stage))];
  }

  private get stage() {
    return this.choices.includes(this.chosen) ? this.chosen : 0;
  }

  @computed get shown() {
    return this.forms.value?.filter(({ stage }) => !this.stage || stage === this.stage) ?? [];
  }

  get stageLabel() {
    return labelOf(this.stage);
  }

  async pickStage() {
    const { choices } = this;
    const index = await WheelPicker.show(choices.map(labelOf), choices.indexOf(this.stage), '选择阶段');
    if (index === undefined) return;
    this.choose(choices[index]!);
    this.handle.showStart();
  }

  @action private choose(stage: number) {
    this.chosen = stage;
  }
}

const labelOf = (stage: number) => (stage ? `阶段${toChn(stage)}` : '全部阶段');

/** The plan forms of all experts, in four lists. */
export class PlanFormController extends Controller {
  readonly tabs = [
    new PlanFormTab('已购', 1, true),
    new PlanFormTab('关注', 2, true),
    new PlanFormTab('连红', 3),
    new PlanFormTab('回报', 4),
  ];
  @observable accessor index = 2;

  get current() {
    return this.tabs[this.index]!;
  }

  @action changeTab = (index: number) => void (this.index = index);

  doRefresh = () => this.current.handle.refresh();
}
