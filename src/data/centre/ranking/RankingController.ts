import { Choice } from '../../../core/Choice';
import { Failure } from '../../../core/Failure';
import type { How } from '../../../core/Load';
import { Loaded } from '../../../core/Loaded';
import { RefreshHandle } from '../../../kit/list/RefreshHandle';
import type { Sport } from '../../../sport/Sport';
import type { Rank } from './RankEntity';
import type { RankingKind } from './RankingKind';

/** What a ranking is limited to, by places in its lists. Another gender keeps the place of the month. */
interface Limits {
  gender: number;
  region: number;
  month: number;
}

interface Ranking {
  limits: Limits;
  months: readonly string[];
  rows: readonly Rank[];
}

/** A world ranking, and what the user has limited it to. */
export class RankingController {
  readonly ranking: Loaded<Ranking>;
  readonly handle = new RefreshHandle(() => this.ranking.reload());
  readonly #limits = new Choice<Limits>({ gender: 0, region: 0, month: 0 }, () => this.ranking.reload());

  constructor(
    readonly kind: RankingKind,
    readonly sport: Sport,
  ) {
    this.ranking = new Loaded(how => this.#fetch(how), { forAll: true });
  }

  get limits() {
    return this.#limits.value;
  }

  /** Whether the rows that are held belong to other limits. */
  get isWaiting() {
    return this.ranking.value?.limits !== this.limits;
  }

  /** None as long as those of the gender are not known. */
  get months() {
    const { value } = this.ranking;
    return value?.limits.gender === this.limits.gender ? value.months : [];
  }

  get monthIndex() {
    return this.months[this.limits.month] === undefined ? 0 : this.limits.month;
  }

  limit = (limits: Partial<Limits>) => this.#limits.choose({ ...this.limits, ...limits });

  async #fetch(how: How): Promise<Ranking | Failure> {
    const { kind, limits } = this;
    const { gender, region, month } = limits;
    const found = await kind.getMonths(gender, how);
    if (found instanceof Failure) return found;
    const months = found.map(({ rankMonth }) => rankMonth ?? '');
    const rows = await kind.getRows(gender, region, found[month]?.rankMonth ?? found[0]?.rankMonth ?? null, how);
    return rows instanceof Failure ? rows : { limits, months, rows };
  }
}
