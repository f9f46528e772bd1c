import { Choice } from '../../../core/Choice';
import { Failure } from '../../../core/Failure';
import type { LoadOptions } from '../../../core/Load';
import { Loaded } from '../../../core/Loaded';
import { ToastUtils } from '../../../core/ToastUtils';
import { RefreshHandle } from '../../../kit/list/RefreshHandle';
import { LeagueApi, type LeagueSeason } from '../LeagueApi';
import type { StatOptionEntity } from './StatsEntity';
import type { Stats, StatsRow, StatsSport } from './StatsSport';

/** The teams or the players of a season, ranked by what the user has chosen. */
export class StatsController {
  readonly kinds: Loaded<readonly StatOptionEntity[]>;
  readonly stats: Loaded<Stats<StatsRow> | null>;
  readonly handle = new RefreshHandle(() => this.kinds.reload());
  readonly #kind = new Choice(0, () => this.#loadChosen());

  constructor(
    readonly sport: StatsSport,
    season: () => LeagueSeason,
    options: LoadOptions,
  ) {
    const { ranked, sportIndex, type } = sport;
    this.kinds = new Loaded(how => LeagueApi.getCategory(ranked, sportIndex, season(), how), options);
    // It can only be asked for, and only fails, once the kinds of its season are known.
    const belongsTo = () => this.kinds.value && options.belongsTo?.();
    this.stats = new Loaded(
      async how => {
        const kind = this.kinds.value?.[this.index];
        const stats = kind
          ? await LeagueApi.getRanking(ranked, type, sportIndex, season(), kind.key, how)
          : new Failure();
        return !stats || stats instanceof Failure || stats.header ? stats : new Failure();
      },
      { ...options, belongsTo },
    );
  }

  /** The place of the chosen kind in the menu, which another season keeps if it has as many. */
  get index() {
    return this.#kind.value < (this.kinds.value?.length ?? 0) ? this.#kind.value : 0;
  }

  choose(index: number) {
    this.handle.scrollTop = 0;
    return this.#kind.choose(index);
  }

  async #loadChosen() {
    const close = ToastUtils.loading();
    try {
      return await this.stats.reload();
    } finally {
      close();
    }
  }
}
