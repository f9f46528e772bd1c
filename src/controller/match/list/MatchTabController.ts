import { observable } from 'mobx';
import { Controller } from '../../../core/Container';
import type { MatchListController } from './MatchListController';

declare module '../../../core/Container' {
  interface Registry {
    MatchTabController: MatchTabController;
  }
}

/** The lists of the match tab. */
export class MatchTabController extends Controller {
  @observable accessor loading = true;

  getMatchController(): MatchListController | undefined {
    return undefined;
  }
}
