import { action, computed, observable } from 'mobx';
import { readTimeOrNull } from '../../../core/DateFormatUtils';
import { Failure } from '../../../core/Failure';
import type { LoadOptions } from '../../../core/Load';
import { Loaded } from '../../../core/Loaded';
import { LeagueApi, type LeagueSeason } from '../LeagueApi';
import type { Transfers } from './LeagueTransferEntity';

const feeOf = ({ money }: Transfers) => Number(money) || 0;
const timeOf = ({ transferTime }: Transfers) => readTimeOrNull(transferTime)?.getTime() ?? 0;

/** Who has changed the team in a season, by period or by team. */
export class LeagueTransferController {
  readonly all;
  @observable private accessor chosen = 0;

  constructor(season: () => LeagueSeason, options: LoadOptions) {
    this.all = new Loaded(async how => {
      const all = await LeagueApi.getZqTransfer(season(), how);
      return !all || all instanceof Failure || (all.periods && all.teams && all.transfers) ? all : new Failure();
    }, options);
  }

  /** The periods, then the teams, each with what belongs to it. */
  @computed private get entries() {
    const { periods, teams } = this.all.value ?? {};
    return [
      ...(periods ?? []).map(({ key, value }) => ({
        title: value ?? '',
        has: ({ transferPeriod }: Transfers) => transferPeriod === String(key),
      })),
      ...(teams ?? []).map(({ teamId, nameChs }) => ({
        title: nameChs ?? '',
        has: ({ fromTeamId, toTeamId }: Transfers) => teamId !== null && [fromTeamId, toTeamId].includes(teamId),
      })),
    ];
  }

  get titles() {
    return this.entries.map(({ title }) => title);
  }

  /** The place in the menu, which another season keeps if it has as many. */
  get index() {
    return this.chosen < this.entries.length ? this.chosen : 0;
  }

  /** The dearest first, and of equal fees the latest. */
  @computed get rows(): readonly Transfers[] {
    const { has } = this.entries[this.index] ?? {};
    return (this.all.value?.transfers ?? [])
      .filter(transfer => has?.(transfer))
      .sort((a, b) => feeOf(b) - feeOf(a) || timeOf(b) - timeOf(a));
  }

  @action choose(index: number) {
    this.chosen = index;
  }
}
