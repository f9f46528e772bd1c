import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { football, type Sport, sports } from '../../sport/Sport';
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
  readonly key: string;
  readonly lists: readonly ExpertRankListController[];
  @observable accessor index = 0;

  constructor(sport: Sport, onlySale: boolean) {
    this.key = sport.key;
    const types = sport === football ? [...topTypes, leagueTop] : topTypes;
    this.lists = types.map(type => new ExpertRankListController(type, sport, onlySale));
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
    this.sports = sports.map(sport => new SportRanks(sport, onlySale));
  }

  @action showSport = (index: number) => void (this.sportIndex = index);

  async doRefresh() {
    const { lists, index } = this.sports[this.sportIndex]!;
    await lists[index]!.handle.refresh();
  }
}
