import { action, observable, reaction } from 'mobx';
import { Controller } from '../../core/Container';
import { lqDetailOf } from '../detail/lqDetailOf';

/** How many more lines the end of the list brings. */
const step = 30;

/** The text live of a basketball match, of which one period is on show. */
export class LqLiveController extends Controller {
  readonly detail = lqDetailOf(() => this.matchId);
  /** The place of an earlier period that the user has chosen. Otherwise the last one shows, also when the next begins. */
  @observable private accessor earlier: number | null = null;
  @observable private accessor showCount = step;

  constructor(private readonly matchId: number) {
    super();
  }

  override onInit() {
    // New lines come on top: those that are being read stay.
    const grow = ([period, count]: readonly number[], [lastPeriod, lastCount]: readonly number[] = []) => {
      if (period === lastPeriod && lastCount) this.showCount += Math.max(0, count! - lastCount);
    };
    reaction(() => [this.periodIndex, this.#lines.length], grow, { signal: this.signal });
  }

  get periods() {
    return this.detail.value?.appMatchTlives ?? [];
  }

  get #last() {
    return Math.max(0, this.periods.length - 1);
  }

  get periodIndex() {
    return Math.min(this.earlier ?? this.#last, this.#last);
  }

  get #lines() {
    return this.periods[this.periodIndex]?.data ?? [];
  }

  get lines() {
    return this.#lines.slice(0, this.showCount);
  }

  get hasMore() {
    return this.#lines.length >= this.showCount;
  }

  @action show(periodIndex: number) {
    this.earlier = periodIndex < this.#last ? periodIndex : null;
    this.showCount = step;
  }

  loadMore = action(async () => void (this.showCount += step));

  /** Brings the user to what happens now. */
  reload = async () => {
    const isDone = await this.detail.reload();
    if (isDone) this.show(this.#last);
    return isDone;
  };
}
