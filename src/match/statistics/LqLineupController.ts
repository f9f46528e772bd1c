import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import type { Load } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { lqDetailOf } from '../detail/lqDetailOf';
import { LqStatisticsApi } from './LqStatisticsApi';

const isLoading = ({ phase }: Load) => phase === 'loading';

/** The score board of a basketball match, and what its players do. */
export class LqLineupController extends Controller {
  readonly detail = lqDetailOf(() => this.matchId);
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
    // Nothing moves down for what comes late. What stands below may follow.
    if (isLoading(this.detail) || isLoading(this.leaders)) return 'loading';
    if (!this.#isEmpty) return 'ready';
    if (this.loads.some(isLoading)) return 'loading';
    return this.#aboutPlayers.some(({ phase }) => phase === 'failed') ? 'failed' : 'empty';
  }

  /** Whether the table of all players has come or failed, under which the missing ones stand. */
  get knowsPlayers() {
    return !isLoading(this.players.home) && !isLoading(this.players.guest);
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
