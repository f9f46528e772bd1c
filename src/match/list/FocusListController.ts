import { action, reaction } from 'mobx';
import { User } from '../../account/User';
import { container } from '../../core/Container';
import { LocalStore } from '../../server/LocalStore';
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
    const { signal } = this;
    reaction(
      () => LocalStore.loginAuth?.userId,
      () => this.#forget(),
      { signal },
    );
    reaction(
      () => this.tab.sport.followed.ids.join(),
      () => void this.getMatch(),
      { signal },
    );
  }

  override async getMatch() {
    if (User.isLogin) await super.getMatch();
  }

  /** Nobody sees the matches of the user before. */
  @action #forget() {
    this.allList = null;
    void this.getMatch();
  }
}

export const followedOf = (tab: ListTab) =>
  container.put(`${tab.sport.prefix}FocusListController`, () => new FocusListController(tab));
