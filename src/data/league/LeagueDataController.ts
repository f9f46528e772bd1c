import { action, computed, observable } from 'mobx';
import { Loaded } from '../../core/Loaded';
import { toInt } from '../../core/text';
import { RefreshHandle } from '../../kit/list/RefreshHandle';
import type { LeagueChannelEntity } from '../LeagueChannelEntity';
import type { LeagueSeason } from './LeagueApi';
import type { LeaguePoints, LeagueSport } from './LeagueSport';
import { ScheduleController } from './schedule/ScheduleController';
import { StatsController } from './statistics/StatsController';
import { LeagueTransferController } from './transfers/LeagueTransferController';

const titles = ['积分', '赛程', '球员', '球队', '转会'] as const;

export type LeagueTab = (typeof titles)[number];

/** A league on show: its season, its tabs, and what they have loaded of the season. */
export class LeagueDataController {
  /** The place of the tab on show. */
  @observable private accessor typeIndex: number;
  /** The season that the user has chosen. */
  @observable private accessor chosen: string | null = null;

  readonly #ofSeason = { forAll: true, belongsTo: () => this.season.season };
  readonly points: Loaded<LeaguePoints | null> = new Loaded(
    how => this.sport.getPoints(this.season, how),
    this.#ofSeason,
  );
  readonly pointsList = new RefreshHandle(() => this.points.reload());
  readonly schedule: ScheduleController;
  readonly players: StatsController;
  readonly teams: StatsController;
  readonly transfers: LeagueTransferController;

  constructor(
    readonly sport: LeagueSport,
    private readonly getChannel: () => LeagueChannelEntity | null,
    typeIndex = 0,
  ) {
    const season = () => this.season;
    this.typeIndex = typeIndex;
    this.schedule = new ScheduleController(sport, season, this.#ofSeason);
    this.players = new StatsController(sport.players, season, this.#ofSeason);
    this.teams = new StatsController(sport.teams, season, this.#ofSeason);
    this.transfers = new LeagueTransferController(season, this.#ofSeason);
  }

  @computed get tabs(): readonly LeagueTab[] {
    const hasTransfers = this.sport.hasTransfers && this.getChannel()?.transfer === 1;
    return hasTransfers ? titles : titles.slice(0, 4);
  }

  get index() {
    return this.tabs[this.typeIndex] ? this.typeIndex : 0;
  }

  get seasons(): readonly string[] {
    return this.getChannel()?.seasonList ?? [];
  }

  get seasonIndex() {
    return Math.max(0, this.seasons.indexOf(this.chosen ?? ''));
  }

  get season(): LeagueSeason {
    const { leagueId, seasonIdList } = this.getChannel() ?? {};
    const { seasons, seasonIndex } = this;
    return {
      leagueId: leagueId ?? 0,
      season: seasons[seasonIndex] ?? '',
      seasonId: toInt(seasonIdList?.[seasonIndex]) ?? 0,
    };
  }

  @action show(index: number) {
    this.typeIndex = index;
  }

  /** The lists of another season start with their first row; the schedule has a place of its own. */
  @action chooseSeason(index: number) {
    this.chosen = this.seasons[index]!;
    for (const list of [this.pointsList, this.players.handle, this.teams.handle]) list.showStart();
  }

  /** Refreshes the tab on show as if the user had pulled it down. Transfers don't change. */
  async doRefresh() {
    const { schedule, players, teams } = this;
    const lists: Partial<Record<LeagueTab, RefreshHandle>> = {
      积分: this.pointsList,
      赛程: schedule.handle,
      球员: players.handle,
      球队: teams.handle,
    };
    await lists[this.tabs[this.index]!]?.refresh();
  }
}
