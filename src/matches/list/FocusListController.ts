import { reaction } from 'mobx';
import { User } from '../../account/User';
import { container } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { ListTab } from './ListTab';
import { MatchListController } from './MatchListController';

declare module '../../core/Container' {
  interface Registry {
    ZqFocusListController: FocusListController;
    LqFocusListController: FocusListController;
  }
}

/** The matches that the user follows. */
export class FocusListController extends MatchListController {
  override onInit() {
    reaction(
      () => this.tab.sport.followed.ids.join(),
      () => void this.matches.renew(),
      { signal: this.signal },
    );
  }

  protected override async fetch() {
    return User.isLogin ? super.fetch() : new Failure();
  }
}

export const followedOf = (tab: ListTab) =>
  container.put(`${tab.sport.prefix}FocusListController`, () => new FocusListController(tab));
