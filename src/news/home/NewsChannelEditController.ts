import { action, observableRef } from 'mobx';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { afterSaving, ChannelEditor } from '../../kit/channels/ChannelEditor';
import { NewsApi } from '../NewsApi';
import type { NewsClassEntity } from './NewsClassEntity';

type Classes = readonly NewsClassEntity[];

/** Both lists or nothing: whoever saved with only one of them would lose channels. */
async function loadChannels(how: How) {
  const [all, myClasses] = await Promise.all([NewsApi.getNewsClasses2(true, how), NewsApi.getNewsClasses2(false, how)]);
  if (all instanceof Failure) return all;
  if (myClasses instanceof Failure) return myClasses;
  const mine = new Set(myClasses.map(({ id }) => id));
  const otherClasses: Classes = all.filter(({ id, fixed }) => fixed === 0 && !mine.has(id));
  return { fixedClasses: all.filter(isFixed), myClasses, otherClasses };
}

export const isFixed = ({ fixed }: NewsClassEntity) => fixed === 1;

/** The user's news channels while they look after them. */
export class NewsChannelEditController extends ChannelEditor<NewsClassEntity> {
  readonly channels = new Loaded(afterSaving(loadChannels), { personal: true });
  /** What the user can still add, as they have left it. */
  @observableRef private accessor others: Classes | null = null;

  constructor() {
    super('保存失败，请稍后再试');
  }

  get otherClasses() {
    return this.others ?? this.channels.value?.otherClasses ?? [];
  }

  @action override add(added: NewsClassEntity) {
    this.others = this.otherClasses.filter(other => other !== added);
    super.add(added);
  }

  @action override remove(removed: NewsClassEntity) {
    this.others = [...this.otherClasses, removed];
    super.remove(removed);
  }

  protected get saved() {
    return this.channels.value?.myClasses ?? null;
  }

  protected send(classes: Classes) {
    const all = [...this.channels.value!.fixedClasses, ...classes];
    return NewsApi.updateNewsClasses(all.flatMap(({ id }) => id ?? []));
  }
}
