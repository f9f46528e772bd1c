import { observable, runInAction } from 'mobx';
import type { Load } from './Load';
import { atMost } from './wait';

/**
 * What stands above a list and is asked for beside it. Rows that have come wait a moment for it: later it would push them
 * down under the finger, and joins them at their next load.
 */
export class Above {
  @observable accessor isShown = false;
  readonly #others: readonly Load[];

  /** The others hold their own room where they are late. */
  constructor(
    private readonly load: Load,
    private readonly patience: number,
    ...others: readonly Load[]
  ) {
    this.#others = others;
  }

  async join<T>(rows: () => Promise<T>) {
    const above = Promise.all([this.load, ...this.#others].map(load => load.look()));
    const answer = await rows();
    await atMost(this.patience, above);
    runInAction(() => (this.isShown = this.load.phase === 'ready'));
    return answer;
  }
}
