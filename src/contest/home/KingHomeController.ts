import { User } from '../../account/User';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { Day, DayStrip } from '../../kit/days/DayStrip';
import { onEvent } from '../../platform/analytics';
import { ContestApi } from '../ContestApi';
import type { KingCountsEntity } from '../KingMatchEntity';
import type { KingHomeEntity } from './KingHomeEntity';

/** The first page of the contest: its days, and what the user can do. */
export class KingHomeController extends Controller {
  /** Whatever the server has selected, today shows first. */
  readonly strip = new DayStrip<KingHomeEntity>(ContestApi.getKingList, Day, () => false);
  readonly #counts = new Loaded<KingCountsEntity | null>(
    async how => (User.isLogin ? ContestApi.getCounts(how) : null),
    { personal: true },
  );
  readonly notices = new Loaded(ContestApi.getScrollInfo, { forAll: true });

  override onReady() {
    onEvent('king');
  }

  /** What may have changed whenever the page comes back. */
  get loads() {
    return [this.strip.opening, this.#counts] as const;
  }

  /** How many guesses are left, those of a user or what guests would have; nothing until it is known. */
  get counts() {
    return User.isLogin ? this.#counts.value : this.strip.opening.value?.first;
  }

  /** How many matches the day on show has; nothing until it is known. */
  get matchCount() {
    const { days, index } = this.strip;
    const day = days[index]?.load.value;
    return day && (day.list?.length ?? 0);
  }
}
