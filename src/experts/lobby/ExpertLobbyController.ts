/*
 * Holds the state of the expert lobby: the open tab, the menu and its choice, and a LobbyTab for
 * each list. The tabs share one refresh, which also renews the banners and the menu but answers
 * with the outcome of the open tab's list. The menu's choice belongs to the football tab, whose
 * requests read it and whose list is reloaded by choosing.
 */
import { action, observable } from 'mobx';
import { Choice } from '../../core/Choice';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { PlanApi } from '../../plans/PlanApi';
import { resourceList } from '../../resources/resourceList';
import { LobbyTab } from './LobbyTab';
import { allPlans, type PlanMenuChoice } from './PlanMenuChoice';

declare module '../../core/Container' {
  interface Registry {
    ExpertLobbyController: ExpertLobbyController;
  }
}

/** The server's list with the banners and icons of the lobby. */
export const lobbyResources = 'app_news_caijing';

/** The tab whose plans the menu filters. */
export const menuTab = 1;

/** The plans of all experts, in eight lists, and the best experts of both sports. */
export class ExpertLobbyController extends Controller {
  readonly menu = new Loaded(PlanApi.getMenu);
  /**
   * Tabs is initialised further down and itself needs menuChoice, so it may only be looked up
   * inside the callback, when a choice is made.
   */
  readonly menuChoice: Choice<PlanMenuChoice> = new Choice(allPlans, () => this.tabs[menuTab]!.plans.reload());

  /**
   * Must stay above tabs, whose initialiser passes it on. Only the plans are awaited, so the
   * resources and the menu neither delay the result nor change it.
   */
  readonly #refresh = async () => {
    this.#setRefreshing(true);
    void resourceList(lobbyResources).renew();
    void this.menu.renew();
    const done = await this.current.plans.reload();
    this.#setRefreshing(false);
    return done;
  };

  /**
   * The position is what tabIndex and menuTab count by, while the second argument is the number
   * for the server: the tab at index 2 sends 6. Moving the football tab means changing menuTab
   * too.
   */
  readonly tabs: readonly LobbyTab[] = [
    new LobbyTab('关注', 0, { refresh: this.#refresh }),
    new LobbyTab('足球', 1, { refresh: this.#refresh, choice: this.menuChoice }),
    new LobbyTab('篮球', 6, { refresh: this.#refresh }),
    new LobbyTab('免费', 5, { refresh: this.#refresh }),
    new LobbyTab('会员', 7, { refresh: this.#refresh }),
    new LobbyTab('连红', 4, { refresh: this.#refresh }),
    new LobbyTab('命中', 2, { refresh: this.#refresh }),
    new LobbyTab('回报', 3, { refresh: this.#refresh }),
  ];
  @observable accessor tabIndex = menuTab;
  @observable accessor showMenu = false;
  @observable private accessor refreshing = false;
  @observable private accessor isAtTop = true;

  get current() {
    return this.tabs[this.tabIndex]!;
  }

  get labels() {
    return this.tabs.map(({ label }, i) => (i === menuTab ? this.menuChoice.value.label : label));
  }

  /** Banners stand still while the user looks at something else. */
  get carouselPlaying() {
    return this.isAtTop && !this.refreshing;
  }

  @action scrolled = (scrollTop: number) => void (this.isAtTop = scrollTop <= 40);

  @action show = (index: number) => {
    // Showing the open tab again leaves the menu alone, so a tap can toggle the menu first and
    // then call this.
    if (index !== this.tabIndex) this.showMenu = false;
    this.tabIndex = index;
  };

  @action toggleMenu = (open = !this.showMenu) => {
    this.showMenu = open;
    if (open) void this.menu.look();
  };

  doRefresh = () => this.current.handle.refresh();

  /**
   * A separate action, because the flag is set on both sides of an await and a MobX action covers
   * only the code that runs synchronously.
   */
  @action #setRefreshing(refreshing: boolean) {
    this.refreshing = refreshing;
  }
}
