import { action, computed, observable, observableRef } from 'mobx';
import { Controller, container } from '../../core/Container';
import { atMost } from '../../core/wait';
import { resourceList, resourcesIn } from '../../resources/resourceList';
import { basketballLists } from '../sports/basketballLists';
import { footballLists } from '../sports/footballLists';
import type { MatchSport } from '../sports/MatchSport';
import { type ListTab, listTab, listTabs } from './ListTab';
import { shownList } from './shownList';

declare module '../../core/Container' {
  interface Registry {
    MatchTabController: MatchTabController;
  }
}

/** The lists of one sport side by side. */
export class SportTabs {
  @observableRef accessor tabs: readonly ListTab[];
  @observable accessor index: number;

  constructor(readonly sport: MatchSport) {
    this.tabs = listTabs(sport, []);
    this.index = this.indexOfAll;
  }

  get current() {
    return this.tabs[this.index]!;
  }

  private get indexOfAll() {
    return this.tabs.findIndex(tab => tab.kind === 'all');
  }

  /** Adds the server's hot lists. Without an answer there are none. */
  async getHotLabel() {
    await atMost(2000, resourceList(this.sport.hotLists).look());
    this.#setTabs(listTabs(this.sport, resourcesIn(this.sport.hotLists)));
  }

  @action changeTab(index: number) {
    this.index = index;
  }

  /** Leads to the list of all matches. */
  changeMatchTab() {
    this.changeTab(this.indexOfAll);
  }

  @action #setTabs(tabs: readonly ListTab[]) {
    this.tabs = tabs;
    this.changeMatchTab();
  }
}

/** The match tab: which sport, and which of its lists, is on show. */
export class MatchTabController extends Controller {
  readonly sports = [new SportTabs(footballLists), new SportTabs(basketballLists)];
  @observable accessor sportIndex = 0;
  /** Until the hot lists are known, or known to be missing. */
  @observable accessor loading = true;

  @computed get current() {
    return this.sports[this.sportIndex]!.current;
  }

  override async onInit() {
    await Promise.all(this.sports.map(sport => sport.getHotLabel()));
    this.#start();
  }

  /** The list on show; none before it has been drawn. */
  getMatchController() {
    return shownList(this.current);
  }

  @action changeSport(index: number) {
    this.sportIndex = index;
  }

  @action #start() {
    this.loading = false;
  }
}

/** The tab whose filter a page shows; without a known tag that of all matches. */
export function findTab(route: string, tag: unknown) {
  const sport = route === footballLists.filterRoute ? footballLists : basketballLists;
  const tabs = container.tryFind('MatchTabController')?.sports.find(tabs => tabs.sport === sport)?.tabs;
  return tabs?.find(tab => tab.tag === tag) ?? listTab(sport, 'all');
}
