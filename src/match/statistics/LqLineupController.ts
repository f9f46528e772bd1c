import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { LqDetailApi } from '../detail/LqDetailApi';
import { LqStatisticsApi } from './LqStatisticsApi';

/** The score board of a basketball match, and what its players do. */
export class LqLineupController extends Controller {
  readonly detail = new Loaded(how => LqDetailApi.lqMatchDetail(this.matchId, how));
  readonly leaders = new Loaded(how => LqStatisticsApi.getLqLineupKeyData(this.matchId, how));
  readonly players = {
    home: new Loaded(how => LqStatisticsApi.getLqLineupData(this.matchId, 'home', how)),
    guest: new Loaded(how => LqStatisticsApi.getLqLineupData(this.matchId, 'guest', how)),
  };
  readonly suspended = new Loaded(how => LqStatisticsApi.getLqLineupSuspendData(this.matchId, how));
  /** Whether all rows of the comparison are shown. */
  @observable accessor showMore = false;

  constructor(private readonly matchId: number) {
    super();
  }

  /** What is told of the players. Without any of it, the score board alone is nothing to show. */
  get #aboutPlayers() {
    return [this.leaders, this.players.home, this.players.guest, this.suspended];
  }

  get loads() {
    return [this.detail, ...this.#aboutPlayers];
  }

  get phase() {
    // Nothing moves down for what comes late.
    if (this.loads.some(({ phase }) => phase === 'loading')) return 'loading';
    if (!this.#isEmpty) return 'ready';
    return this.#aboutPlayers.some(({ phase }) => phase === 'failed') ? 'failed' : 'empty';
  }

  get #isEmpty() {
    const { leaders, players, suspended } = this;
    const hasPlayers = players.home.value?.length || players.guest.value?.length;
    return !hasPlayers && (leaders.value?.isEmpty ?? true) && (suspended.value?.isEmpty ?? true);
  }

  reload = async () => (await Promise.all(this.loads.map(load => load.reload()))).every(Boolean);

  @action toggleMore() {
    this.showMore = !this.showMore;
  }
}
