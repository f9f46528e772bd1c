import { action, computed, observable } from 'mobx';
import { Controller, container } from '../../../core/Container';
import type { MatchListController } from './MatchListController';

declare module '../../../core/Container' {
  interface Registry {
    MatchTabController: MatchTabController;
  }
}

/** The lists of the match tab, and which of them is on show. */
export class MatchTabController extends Controller {
  readonly loading = false;
  readonly zqLabels = ['全部', '进行中'];
  readonly zqTags = ['matchFilterTagAll', 'matchFilterTagBegin'];

  @observable accessor zqIndex = 0;

  @computed get currentTag() {
    return this.zqTags[this.zqIndex];
  }

  /** The list on show; none before its view has been drawn. */
  getMatchController(): MatchListController | undefined {
    return container.tryFind('ZqMatchListController', this.currentTag);
  }

  @action changeTab(index: number) {
    this.zqIndex = index;
  }
}
