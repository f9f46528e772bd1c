import { action, observable, observableRef } from 'mobx';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { ToastUtils } from '../../core/ToastUtils';
import { rememberUser } from '../../server/rememberUser';
import { NewsApi } from '../NewsApi';
import type { NewsClassEntity } from './NewsClassEntity';

type Classes = readonly NewsClassEntity[];

interface Channels {
  /** What the user has, and what they can add. */
  myClasses: Classes;
  otherClasses: Classes;
}

/** Both lists or nothing: whoever saved with only one of them would lose channels. */
async function loadChannels(how: How) {
  const [all, myClasses] = await Promise.all([NewsApi.getNewsClasses2(true, how), NewsApi.getNewsClasses2(false, how)]);
  if (all instanceof Failure) return all;
  if (myClasses instanceof Failure) return myClasses;
  const mine = new Set(myClasses.map(({ id }) => id));
  const otherClasses = all.filter(({ id, fixed }) => fixed === 0 && !mine.has(id));
  return { fixedClasses: all.filter(isFixed), myClasses, otherClasses };
}

export const isFixed = ({ fixed }: NewsClassEntity) => fixed === 1;

/** The user's news channels while they look after them. */
export class NewsChannelEditController {
  readonly channels = new Loaded(loadChannels, { personal: true });
  @observable accessor editable = false;
  /** What the user has made of them here. */
  @observableRef private accessor draft: Channels | null = null;
  /** What the server is to have. */
  #wanted: Classes = [];
  /** The save under way, or how the last one has ended. */
  #saving: Promise<boolean> = Promise.resolve(true);
  @observable private accessor isSaving = false;
  @observable private accessor hasFailed = false;
  readonly #isSameUser = rememberUser();

  get myClasses() {
    return this.draft?.myClasses ?? this.channels.value?.myClasses ?? [];
  }

  get otherClasses() {
    return this.draft?.otherClasses ?? this.channels.value?.otherClasses ?? [];
  }

  /** Whether there is something that the server doesn't have. */
  get isUnfinished() {
    return this.editable || this.hasFailed;
  }

  @action edit = () => {
    this.editable = true;
  };

  @action finish() {
    this.editable = false;
    return this.save();
  }

  @action sort = (myClasses: Classes) => {
    this.draft = { myClasses, otherClasses: this.otherClasses };
  };

  @action add(added: NewsClassEntity) {
    const otherClasses = this.otherClasses.filter(other => other !== added);
    this.draft = { myClasses: [...this.myClasses, added], otherClasses };
    void this.save();
  }

  @action remove(removed: NewsClassEntity) {
    const myClasses = this.myClasses.filter(mine => mine !== removed);
    this.draft = { myClasses, otherClasses: [...this.otherClasses, removed] };
  }

  /** Tells the server, and the user if that fails. One save runs at a time, always with the latest list. */
  save() {
    this.#wanted = this.myClasses;
    if (!this.isSaving) this.#saving = ToastUtils.tellFailure('保存失败，请稍后再试', () => this.#saveLatest());
    return this.#saving;
  }

  /** Waits for what is being saved. */
  settle = () => this.#saving;

  async #saveLatest() {
    this.#setSaving(true, false);
    let sent: Classes | undefined;
    let answer: unknown;
    while (sent !== this.#wanted && this.#isSameUser()) {
      sent = this.#wanted;
      const classes = [...this.channels.value!.fixedClasses, ...sent];
      answer = await NewsApi.updateNewsClasses(classes.flatMap(({ id }) => id ?? []));
    }
    this.#setSaving(false, answer instanceof Failure);
    return !this.hasFailed;
  }

  @action #setSaving(isSaving: boolean, hasFailed: boolean) {
    this.isSaving = isSaving;
    this.hasFailed = hasFailed;
  }
}
