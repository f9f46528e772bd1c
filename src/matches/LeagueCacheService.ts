import { action, observableRef } from 'mobx';
import { Controller } from '../core/Container';
import { Failure } from '../core/Failure';
import { json, stored } from '../platform/stored';
import { type LeagueEntity, LeagueListEntity } from './LeagueEntity';
import { LqMatchApi } from './LqMatchApi';
import { ZqMatchApi } from './ZqMatchApi';

declare module '../core/Container' {
  interface Registry {
    LeagueCacheService: LeagueCacheService;
  }
}

const cache = stored({ matchOneLevelKey: json(LeagueListEntity), basketOneLevelKey: json(LeagueListEntity) });

const ids = (leagues: LeagueEntity[] | null | undefined) => (leagues ?? []).flatMap(league => league.leagueId ?? []);

/** The hot and first-level leagues of both sports: those stored last at once, then the server's. */
export class LeagueCacheService extends Controller {
  @observableRef accessor zqLeagues: LeagueListEntity | null = null;
  @observableRef accessor lqLeagues: LeagueListEntity | null = null;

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
    void this.getZqOneLevelLeague();
    void this.getLqOneLevelLeague();
  }

  getZqOneLevelLeague() {
    return this.#load('zqLeagues', 'matchOneLevelKey', ZqMatchApi.getZqHotLeague);
  }

  getLqOneLevelLeague() {
    return this.#load('lqLeagues', 'basketOneLevelKey', LqMatchApi.getHotLqLeagueList);
  }

  async #load(
    field: 'zqLeagues' | 'lqLeagues',
    key: keyof typeof cache,
    fetch: () => Promise<LeagueListEntity | Failure>,
  ) {
    if (cache[key]) this.#take(field, cache[key]);
    const leagues = await fetch();
    if (leagues instanceof Failure) return;
    this.#take(field, leagues);
    cache[key] = leagues;
  }

  @action #take(field: 'zqLeagues' | 'lqLeagues', leagues: LeagueListEntity) {
    this[field] = leagues;
  }
}
