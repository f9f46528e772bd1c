import { computed } from 'mobx';
import { User } from '../../account/User';
import { Loaded } from '../../core/Loaded';
import { ChannelPlace } from '../../kit/channels/ChannelPlace';
import type { LeagueChannelEntity } from '../LeagueChannelEntity';
import { LeagueDataController } from '../league/LeagueDataController';
import type { CentreSport } from './CentreSport';
import { DataCentreApi } from './DataCentreApi';
import { DataHotController } from './hot/DataHotController';
import { RankingController } from './ranking/RankingController';

const focusTab = 0;
const hotTab = 1;

/** A sport in the data centre: some tabs that everybody has, and behind them one for each of the user's leagues. */
export class SportCentre {
  readonly channels: Loaded<readonly LeagueChannelEntity[]>;
  readonly areas = new Loaded(how => DataCentreApi.channelsAll(this.kind.sport.index, how), { forAll: true });
  readonly hot: DataHotController;
  readonly rankings: readonly RankingController[];
  readonly #place = new ChannelPlace<number>(
    () => [...Array(this.#fixed).fill(null), ...this.leagues.map(({ leagueId }) => leagueId)],
    // The leagues of whoever has just logged in are still on their way.
    () => (this.channels.value ? this.titles.length - 1 : hotTab),
  );
  readonly #leagues = new Map<number | null, LeagueDataController>();

  constructor(readonly kind: CentreSport) {
    const { sport, rankings } = kind;
    this.channels = new Loaded(how => DataCentreApi.myChannels(sport.index, how), { personal: true });
    this.hot = new DataHotController(sport, this.areas, this.channels);
    this.rankings = rankings.map(ranking => new RankingController(ranking, sport));
    this.#place.show(hotTab);
  }

  get leagues() {
    return this.channels.value ?? [];
  }

  @computed get titles() {
    const rankings = this.rankings.map(({ kind }) => kind.title);
    return ['关注', '热门', ...rankings, ...this.leagues.map(({ leagueName }) => leagueName ?? '')];
  }

  /** How many tabs everybody has. */
  get #fixed() {
    return 2 + this.rankings.length;
  }

  get index() {
    return this.#place.index;
  }

  /** What the tab of a league shows, which keeps its season and its place. */
  league(channel: LeagueChannelEntity) {
    const { leagueId } = channel;
    const find = () => this.leagues.find(league => league.leagueId === leagueId) ?? channel;
    const league = this.#leagues.get(leagueId) ?? new LeagueDataController(this.kind.sport, find);
    this.#leagues.set(leagueId, league);
    return league;
  }

  /** The user has chosen a tab. Only then are guests asked to log in for what they follow. */
  select = (index: number) => {
    this.#place.show(index);
    // Nothing on screen tells that the leagues are missing.
    void this.channels.look();
    if (index === focusTab && !User.isLogin) void User.doLogin();
  };

  /** Shows the tab of a league, if there is one; at once, and where it stands after a change. */
  showLeague(leagueId: number | null, change: () => Promise<void>) {
    return this.#place.showChannel(leagueId, change);
  }

  /** Refreshes the tab on show as if the user had pulled it down. What they follow has nothing to pull. */
  async doRefresh() {
    const channel = this.leagues[this.index - this.#fixed];
    const { handle } = this.rankings[this.index - 2] ?? this.hot;
    await (channel ? this.league(channel).doRefresh() : handle.refresh());
  }
}
