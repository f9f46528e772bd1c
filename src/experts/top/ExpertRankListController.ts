import { action, computed, observable } from 'mobx';
import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { pages } from '../../core/pages';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import type { Sport } from '../../sport/Sport';
import type { ExpertRankEntity } from '../ExpertRankEntity';
import { RankOptions } from './RankOptions';
import type { TopType } from './TopType';

/** An expert and their place among those on show. */
export interface RankRow {
  id: string | null;
  place: number;
  expert: ExpertRankEntity;
  /** Opens their home page. */
  open: () => void;
}

/** A ranking of the experts of a sport. */
export class ExpertRankListController {
  /** What the server sends, in its order. */
  readonly allRows: Loaded<readonly ExpertRankEntity[]>;
  readonly conditions: RankOptions;
  readonly leagues: RankOptions | null;
  readonly handle: RefreshHandle;
  /** Whether only those are shown who have a plan on sale. */
  @observable accessor onlySale: boolean;

  constructor(
    readonly type: TopType,
    readonly sport: Sport,
    onlySale: boolean,
  ) {
    const { getConditions, getLeagues, start, getRows } = type;
    this.onlySale = onlySale;
    this.allRows = new Loaded(
      async how => {
        const options = [this.conditions, ...(this.leagues ? [this.leagues] : [])];
        const known = await Promise.all(options.map(({ list }) => list.look()));
        const missing = options[known.indexOf(false)];
        if (missing) return missing.list.failure ?? new Failure();
        if (!options.every(({ all }) => all.length)) return [];
        return getRows({ condition: this.conditions.id, league: this.leagues?.id ?? null }, sport.id, how);
      },
      { personal: 'partly', steady: true },
    );
    this.conditions = new RankOptions(getConditions, this.#reloadRows, start);
    this.leagues = getLeagues ? new RankOptions(how => getLeagues(sport.id, how), this.#reloadRows) : null;
    // The pull has a sign of its own: it needs no overlay.
    this.handle = new RefreshHandle(this.allRows.renew);
  }

  /** Another ranking begins with its winner. */
  #reloadRows = async () => {
    const isLoaded = await this.allRows.reload();
    if (isLoaded) this.handle.showStart();
    return isLoaded;
  };

  @computed get rows(): readonly RankRow[] {
    return (this.allRows.value ?? [])
      .filter(({ isSale }) => !this.onlySale || isSale === 1)
      .map((expert, i) => ({ id: expert.id, place: i + 1, expert, open: () => this.#open(expert) }));
  }

  onTapCondition = (index: number) => {
    if (index !== this.conditions.index) this.conditions.choose(index);
  };

  @action onTapFilter = () => {
    this.onlySale = !this.onlySale;
    this.handle.showStart();
  };

  #open({ id }: ExpertRankEntity) {
    const index = !this.leagues && { index: this.sport.key };
    void pages.push('/user/page', { args: id, params: { type: '1', ...index } });
  }
}
