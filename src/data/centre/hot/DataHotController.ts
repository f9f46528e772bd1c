import { action, observable } from 'mobx';
import { Failure } from '../../../core/Failure';
import type { Load } from '../../../core/Load';
import { Loaded } from '../../../core/Loaded';
import { RefreshHandle } from '../../../kit/list/RefreshHandle';
import type { Sport } from '../../../sport/Sport';
import type { LeagueItemEntity } from '../../LeagueItemEntity';
import { recentLeagues } from '../../recentLeagues';
import type { ChannelAreaEntity } from '../ChannelAreaEntity';
import { DataCentreApi } from '../DataCentreApi';
import { LeagueBrowserController } from '../leagues/LeagueBrowserController';

const most = 9;

/** What is on today in a sport, where the user has been last, and all of its leagues. */
export class DataHotController {
  readonly today: Loaded<readonly LeagueItemEntity[]>;
  readonly browser: LeagueBrowserController;
  readonly handle = new RefreshHandle(() => this.reload());
  /** 0 for what is on today, 1 for where the user has been. */
  @observable accessor topIndex = 0;

  constructor(
    readonly sport: Sport,
    private readonly areas: Loaded<readonly ChannelAreaEntity[]>,
    /** The tabs of the user's leagues, which have no pull of their own. */
    private readonly channels: Load,
  ) {
    this.today = new Loaded(
      async how => {
        const leagues = await DataCentreApi.recentChannel(sport.id, how);
        if (leagues instanceof Failure) return leagues;
        return leagues.length ? leagues.slice(0, most) : (this.today.value ?? []);
      },
      { forAll: true },
    );
    this.browser = new LeagueBrowserController(areas);
  }

  /** The latest first. */
  get visited() {
    return (recentLeagues[`${this.sport.key}Recent`] ?? []).toReversed();
  }

  clearVisited() {
    recentLeagues[`${this.sport.key}Recent`] = [];
  }

  @action showTop = (index: number) => {
    this.topIndex = index;
  };

  /** What hardly changes only comes if it is missing. */
  reload = async () => {
    const missing = [this.areas, this.channels].filter(load => load.isDue);
    const loaded = await Promise.all([this.today.reload(), ...missing.map(load => load.reload({ quiet: true }))]);
    return !loaded.includes(false);
  };
}
