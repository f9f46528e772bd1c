/*
 * Loads the league lists of football and basketball and offers them whole or as ids. A getter
 * takes the loaded list if there is one and otherwise the stored copy, which each successful fetch
 * overwrites. Both lists are requested on init and can be renewed later.
 */
import { Controller } from '../core/Container';
import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { Loaded } from '../core/Loaded';
import { json, stored } from '../platform/stored';
import { type LeagueEntity, LeagueListEntity } from './LeagueEntity';
import { MatchApi } from './MatchApi';

/**
 * Adds only a type to the registry; no service is created here.
 */
declare module '../core/Container' {
  interface Registry {
    LeagueCacheService: LeagueCacheService;
  }
}

const cache = stored({ matchOneLevelKey: json(LeagueListEntity), basketOneLevelKey: json(LeagueListEntity) });

/** The device keeps what has come last. */
const keeping = (key: keyof typeof cache, fetch: (how: How) => Promise<LeagueListEntity | Failure>) =>
  new Loaded(
    async how => {
      const leagues = await fetch(how);
      // A failure is passed on but not stored, so the last good list outlives it.
      if (!(leagues instanceof Failure)) cache[key] = leagues;
      return leagues;
    },
    { forAll: true },
  );

/**
 * A missing list gives no ids, and a league without an id is dropped: 5, null, 8 becomes 5, 8.
 */
const ids = (leagues: LeagueEntity[] | null | undefined) => (leagues ?? []).flatMap(league => league.leagueId ?? []);

/** The hot and first-level leagues of both sports: those stored last at once, then the server's. */
export class LeagueCacheService extends Controller {
  readonly #football = keeping('matchOneLevelKey', MatchApi.getFootballLeagues);
  readonly #basketball = keeping('basketOneLevelKey', MatchApi.getBasketballLeagues);

  get zqLeagues() {
    return this.#football.value ?? cache.matchOneLevelKey;
  }

  get lqLeagues() {
    return this.#basketball.value ?? cache.basketOneLevelKey;
  }

  get zqOneLevelIds() {
    return ids(this.zqLeagues?.level1List);
  }

  get lqOneLevelIds() {
    return ids(this.lqLeagues?.level1List);
  }

  get zqHotIds() {
    return ids(this.zqLeagues?.hotList);
  }

  get lqHotIds() {
    return ids(this.lqLeagues?.hotList);
  }

  override onInit() {
    // Neither request is awaited, so they run side by side while the getters already answer from
    // the store.
    void this.getZqOneLevelLeague();
    void this.getLqOneLevelLeague();
  }

  getZqOneLevelLeague = () => this.#football.renew();

  getLqOneLevelLeague = () => this.#basketball.renew();
}
