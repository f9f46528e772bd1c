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
  /** 0 for all. */
  @observable accessor stage = 0;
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
        this.choose(0);
        return personal && !User.isLogin ? [] : PlanApi.getPlanForm(type, null, how);
      },
      { personal: personal || 'partly' },
    );
  }

  @computed get shown() {
    return this.forms.value?.filter(({ stage }) => !this.stage || stage === this.stage) ?? [];
  }

  get stageLabel() {
    return labelOf(this.stage);
  }

  /** Lets the user choose among the stages in which there is something. */
  async pickStage() {
    const { value } = this.forms;
    const choices = [0, ...stages.filter(stage => !value || value.some(form => form.stage === stage))];
    const index = await WheelPicker.show(choices.map(labelOf), choices.indexOf(this.stage), '选择阶段');
    if (index !== undefined) this.choose(choices[index]!);
  }

  @action private choose(stage: number) {
    this.stage = stage;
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
