import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { ExpertRankListController } from './ExpertRankListController';
import { leagueTop, topTypes } from './TopType';

declare module '../../core/Container' {
  interface Registry {
    /** That of the bottom tab; pages have their own. */
    ExpertRankController: ExpertRankController;
  }
}

/** The rankings of one sport. */
export class SportRanks {
  readonly lists: readonly ExpertRankListController[];
  @observable accessor index = 0;

  constructor(
    /** How places in the app that belong to the sport are called. */
    readonly key: 'zq' | 'lq',
    sportsId: number,
    onlySale: boolean,
  ) {
    const types = key === 'zq' ? [...topTypes, leagueTop] : topTypes;
    this.lists = types.map(type => new ExpertRankListController(type, sportsId, onlySale));
  }

  @action show = (index: number) => void (this.index = index);
}

/** The rankings of experts in both sports. */
export class ExpertRankController extends Controller {
  readonly sports: readonly SportRanks[];
  @observable accessor sportIndex: number;

  constructor({ sportIndex = 0, onlySale = false } = {}) {
    super();
    this.sportIndex = sportIndex;
    this.sports = [new SportRanks('zq', 1, onlySale), new SportRanks('lq', 2, onlySale)];
  }

  @action showSport = (index: number) => void (this.sportIndex = index);

  async doRefresh() {
    const { lists, index } = this.sports[this.sportIndex]!;
    await lists[index]!.handle.refresh();
  }
}
