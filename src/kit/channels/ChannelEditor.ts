import { action, observable, observableRef } from 'mobx';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { ToastUtils } from '../../core/ToastUtils';
import { rememberUser } from '../../server/rememberUser';

/** What any sheet still saves. */
let saving: Promise<unknown> = Promise.resolve();

/** Loads the channels once all is saved that was changed before: whoever opens the sheet again finds it there. */
export const afterSaving =
  <T>(load: (how: How) => Promise<T>) =>
  async (how: How) => {
    await saving;
    return load(how);
  };

/** The channels that a user keeps, while they choose them and put them into order. */
export abstract class ChannelEditor<Channel> {
  @observable accessor editable = false;
  /** What the user has made of them here. */
  @observableRef private accessor draft: readonly Channel[] | null = null;
  /** What the server is to have. */
  #wanted: readonly Channel[] = [];
  /** The save under way, or how the last one has ended. */
  #saving: Promise<boolean> = Promise.resolve(true);
  @observable private accessor isSaving = false;
  @observable private accessor hasFailed = false;

  constructor(private readonly failureText: string) {}

  /** What the server has; null until that is known. */
  protected abstract get saved(): readonly Channel[] | null;

  protected abstract send(channels: readonly Channel[]): Promise<true | Failure>;

  get mine() {
    return this.draft ?? this.saved ?? [];
  }

  /** Whether there is something that the server doesn't have. */
  get isUnfinished() {
    return this.editable || this.hasFailed;
  }

  @action edit = () => {
    this.editable = true;
  };

  /** Saves what the user has done, who goes on if that fails. */
  @action async finish() {
    this.editable = false;
    const isSaved = await this.save();
    if (!isSaved) this.edit();
    return isSaved;
  }

  @action sort = (channels: readonly Channel[]) => {
    this.draft = channels;
  };

  /** Counts at once. */
  add(added: Channel) {
    this.sort([...this.mine, added]);
    void this.save();
  }

  /** Counts once it is saved. */
  remove(removed: Channel) {
    this.sort(this.mine.filter(mine => mine !== removed));
  }

  /** Tells the server, and the user if that fails. One save runs at a time, always with the latest list. */
  save() {
    this.#wanted = this.mine;
    if (!this.isSaving) {
      this.#saving = ToastUtils.tellFailure(this.failureText, () => this.#saveLatest());
      saving = this.#saving;
    }
    return this.#saving;
  }

  /** Waits for what is being saved. */
  settle = () => this.#saving;

  async #saveLatest() {
    const isSameUser = rememberUser();
    this.#setSaving(true, false);
    let sent: readonly Channel[] | undefined;
    let answer: unknown;
    while (sent !== this.#wanted && isSameUser()) {
      sent = this.#wanted;
      answer = await this.send(sent);
    }
    this.#setSaving(false, answer instanceof Failure);
    return !this.hasFailed;
  }

  @action #setSaving(isSaving: boolean, hasFailed: boolean) {
    this.isSaving = isSaving;
    this.hasFailed = hasFailed;
  }
}
