import { action, computed, observable } from 'mobx';
import { Controller, container } from '../../core/Container';
import { basketballLists } from '../sports/basketballLists';
import { footballLists } from '../sports/footballLists';
import { SportTabs } from './SportTabs';

declare module '../../core/Container' {
  interface Registry {
    MatchTabController: MatchTabController;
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

  @action changeSport(index: number) {
    this.sportIndex = index;
  }

  /** The tab whose filter a page shows; without a known tag that of all matches. */
  findTab(filterRoute: string, tag: string | null) {
    const sport = this.sports.find(({ sport }) => sport.filterRoute === filterRoute)!;
    return sport.tabs.find(({ names }) => names.tag === tag) ?? sport.find('all');
  }

  @action #start() {
    this.loading = false;
  }
}

/** That of the app. A link may open the filter before the tab has been shown. */
export const matchTab = () => container.put('MatchTabController', () => new MatchTabController());
