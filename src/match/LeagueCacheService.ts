import { action, observableRef } from 'mobx';
import { Controller } from '../core/Container';
import { log } from '../core/log';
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
    fetch: () => Promise<LeagueListEntity | null>,
  ) {
    if (cache[key]) this.#take(field, cache[key]);
    try {
      const leagues = await fetch();
      if (!leagues) return;
      this.#take(field, leagues);
      cache[key] = leagues;
    } catch (error) {
      log(key, error);
    }
  }

  @action #take(field: 'zqLeagues' | 'lqLeagues', leagues: LeagueListEntity) {
    this[field] = leagues;
  }
}
