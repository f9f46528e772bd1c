import { action, observable, observableRef, when } from 'mobx';
import { atMost } from '../../core/wait';
import type { ResourceEntity } from '../../resources/ResourceEntity';
import { resourceList, resourcesIn } from '../../resources/resourceList';
import type { ListKind, MatchSport } from '../sports/MatchSport';
import { ListTab } from './ListTab';

const names = {
  focus: { label: '关注', tag: 'matchFilterTagFocus' },
  all: { label: '全部', tag: 'matchFilterTagAll' },
  begin: { label: '进行中', tag: 'matchFilterTagBegin' },
  schedule: { label: '赛程', tag: 'matchFilterTagSchedule' },
  end: { label: '赛果', tag: 'matchFilterTagResult' },
};

/** The lists of one sport side by side. */
export class SportTabs {
  @observableRef accessor tabs: readonly ListTab[];
  @observable accessor index: number;

  constructor(readonly sport: MatchSport) {
    this.tabs = (['focus', 'all', 'begin', 'schedule', 'end'] as const).map(
      kind => new ListTab(sport, kind, names[kind], this.find),
    );
    this.index = this.indexOfAll;
  }

  get current() {
    return this.tabs[this.index]!;
  }

  /** The first tab of a kind. */
  find = (kind: ListKind): ListTab => this.tabs.find(tab => tab.kind === kind)!;

  private get indexOfAll() {
    return this.tabs.indexOf(this.find('all'));
  }

  /** Adds the server's hot lists. Nobody waits long for them: those that come late join the others. */
  async getHotLabel() {
    const { hotLists } = this.sport;
    when(
      () => resourcesIn(hotLists).length > 0,
      () => this.addHotLists(resourcesIn(hotLists)),
    );
    await atMost(2000, resourceList(hotLists).look());
  }

  @action changeTab(index: number) {
    if (index === this.index) return;
    this.current.days?.leave();
    this.index = index;
    this.current.days?.open();
  }

  /** Leads to the list of all matches. */
  changeMatchTab() {
    this.changeTab(this.indexOfAll);
  }

  @action addHotLists(lists: readonly ResourceEntity[]) {
    const [followed, ...others] = this.tabs;
    this.tabs = [followed!, ...lists.map(list => this.#hotTab(list)), ...others];
    // The tab on show stays on show.
    if (this.index > 0) this.index += lists.length;
  }

  #hotTab({ imgUrl, title, content }: ResourceEntity) {
    const label = imgUrl || title || '';
    const names = { label, alt: title ?? '', tag: `matchFilterTagHot${label}`, hotId: content ?? '' };
    return new ListTab(this.sport, 'hot', names, this.find);
  }
}
