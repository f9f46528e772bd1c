import { action, computed, observable } from 'mobx';
import { User } from '../../account/User';
import { Loaded } from '../../core/Loaded';
import { whileHere } from '../../kit/channels/whileHere';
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
  /** The place of the tab on show. Other leagues don't change it. */
  @observable private accessor place = hotTab;
  /** A league to be shown in its place, as soon as it has a tab. */
  @observable private accessor wanted: number | null = null;
  readonly #leagues = new Map<number | null, LeagueDataController>();

  constructor(readonly kind: CentreSport) {
    const { sport, rankings } = kind;
    this.channels = new Loaded(how => DataCentreApi.myChannels(sport.index, how), { personal: true });
    this.hot = new DataHotController(sport, this.areas, this.channels);
    this.rankings = rankings.map(ranking => new RankingController(ranking, sport));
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
    const wanted = this.leagues.findIndex(({ leagueId }) => leagueId === this.wanted);
    if (this.wanted !== null && wanted >= 0) return this.#fixed + wanted;
    if (this.place < this.titles.length) return this.place;
    // The leagues of whoever has just logged in are still on their way.
    return this.channels.value ? this.titles.length - 1 : hotTab;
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
    this.#show(index);
    // Nothing on screen tells that the leagues are missing.
    void this.channels.look();
    if (index === focusTab && !User.isLogin) void User.doLogin();
  };

  /** Shows the tab of a league, if there is one; at once, and where it stands after a change. */
  async showLeague(leagueId: number | null, change: () => Promise<void>) {
    this.#want(leagueId);
    await whileHere(change, () => {
      if (this.leagues[this.index - this.#fixed]?.leagueId !== leagueId) this.#show(this.index);
    });
    // By then the user may have chosen another, which is still to come.
    if (this.wanted === leagueId) this.#show(this.index);
  }

  /** Refreshes the tab on show as if the user had pulled it down. What they follow has nothing to pull. */
  async doRefresh() {
    const channel = this.leagues[this.index - this.#fixed];
    const { handle } = this.rankings[this.index - 2] ?? this.hot;
    await (channel ? this.league(channel).doRefresh() : handle.refresh());
  }

  @action #want(leagueId: number | null) {
    this.wanted = leagueId;
  }

  @action #show(index: number) {
    this.place = index;
    this.wanted = null;
  }
}
