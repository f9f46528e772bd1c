import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';

declare module '../../core/Container' {
  interface Registry {
    SegmentTabController: SegmentTabController;
  }
}

/** The selection that the segment tab bars of one tag share. */
export class SegmentTabController extends Controller {
  @observable accessor index = 0;

  @action select(index: number) {
    this.index = index;
  }
}
