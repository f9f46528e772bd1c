import { action, observable, reaction } from 'mobx';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { LqDetailApi } from '../detail/LqDetailApi';

/** How many more lines the end of the list brings. */
const step = 30;

/** The text live of a basketball match, of which one period is on show. */
export class LqLiveController extends Controller {
  readonly detail = new Loaded(how => LqDetailApi.lqMatchDetail(this.matchId, how));
  @observable accessor periodIndex = 0;
  @observable private accessor showCount = step;

  constructor(private readonly matchId: number) {
    super();
  }

  override onInit() {
    reaction(
      () => this.detail.value,
      () => this.show(this.periods.length - 1),
      { signal: this.signal },
    );
  }

  get periods() {
    return this.detail.value?.appMatchTlives ?? [];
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
    this.periodIndex = Math.max(0, periodIndex);
    this.showCount = step;
  }

  loadMore = action(async () => void (this.showCount += step));
}
