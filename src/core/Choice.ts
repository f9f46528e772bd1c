import { action, observableRef, runInAction } from 'mobx';
import { ToastUtils } from './ToastUtils';

/**
 * What the rows of a list are limited to. The newest choice counts; when its rows don't come, the rows on show stay, and
 * the choice goes back to theirs.
 */
export class Choice<T> {
  @observableRef accessor value: T;
  /** What the rows on show belong to. */
  @observableRef private accessor held: T;

  constructor(
    initial: T,
    private readonly load: () => Promise<boolean>,
  ) {
    this.value = initial;
    this.held = initial;
  }

  /** Whether the rows on show still belong to an earlier choice. */
  get isAhead() {
    return this.value !== this.held;
  }

  choose = async (value: T) => {
    this.#set(value);
    const loaded = await ToastUtils.tellFailure('加载失败，请稍后再试', this.load);
    if (this.value !== value) return;
    runInAction(() => {
      if (loaded) this.held = value;
      else this.value = this.held;
    });
  };

  @action #set(value: T) {
    this.value = value;
  }
}
