import { action, computed, observable } from 'mobx';
import { User } from '../../account/User';
import { Controller, container } from '../../core/Container';
import { afterFirstContent } from '../../core/firstContent';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { wait } from '../../core/wait';
import { onEvent } from '../../platform/analytics';
import { haptics } from '../../platform/haptics';
import { fetchAhead } from '../../platform/loadScript';
import { oneTapLogin } from '../../platform/oneTapLogin';
import { followResource } from '../../resources/followResource';
import { ResourceEntity } from '../../resources/ResourceEntity';
import type { PushPayload } from '../PushService';
import { AppDialogChecker } from '../popup/AppDialogChecker';
import { initialIndex, type NavTab, shownTabs } from './NavTab';
import { place } from './place';

declare module '../../core/Container' {
  interface Registry {
    NavigationController: NavigationController;
  }
}

/** How long the refresh of the match tab is shown, and another one waits. */
const refreshTime = 2000;

/** What tabs show where the bar that invites to a login would be in the way. */
const withoutLoginBar = ['/home/expert/top', '/data'];

/** The shell with the bottom tabs. Indexes count only the tabs on show. */
export class NavigationController extends Controller {
  readonly tabs: readonly NavTab[] = shownTabs();
  readonly homeRoutes = this.tabs.map(tab => tab.route);

  @observable accessor currentIndex = initialIndex(this.tabs);
  @observable accessor showLoginFloat = true;
  @observable accessor matchLoading = false;
  /** Whether the match list has been scrolled since its tab was last left; its icon then invites to refresh. */
  @observable accessor matchScrolled = false;

  #firstTap = true;
  #lastBackPress = Number.NEGATIVE_INFINITY;

  constructor(private readonly args?: unknown) {
    super();
  }

  /** The home route of the selected tab. */
  get currentTabRoute() {
    return this.homeRoutes[this.currentIndex] ?? '';
  }

  /** The route of what the selected tab shows. */
  @computed get currentRoute() {
    return this.tabs[this.currentIndex]?.currentRoute?.() ?? this.currentTabRoute;
  }

  get loginFloatVisible() {
    return !User.isLogin && this.showLoginFloat && !withoutLoginBar.includes(this.currentRoute);
  }

  override onInit() {
    void container.find('SocialSdkService').initThird();
    AppDialogChecker.follow(this.signal);
  }

  override onReady() {
    place.enter(this);
    void User.fetchUserInfo();
    if (User.isLogin) void container.find('AppResourceService').getAppLoginConfig();
    void container.find('MatchSettingsService').loadConfig();
    void this.#lookForUpdate();
    if (this.args instanceof ResourceEntity) void followResource(this.args);
    else if (this.args instanceof Object) container.find('PushService').handleNotification(this.args as PushPayload);
  }

  async #lookForUpdate() {
    const { AppUpdateUtils } = await afterFirstContent(() => fetchAhead(() => import('../update/AppUpdateUtils')));
    await AppUpdateUtils.getInfo();
  }

  onTapIndex(index: number) {
    const tab = this.tabs[index];
    if (!tab) return;
    if (index === this.currentIndex) {
      tab.refresh?.();
      return;
    }
    if (container.find('MatchSettingsService').pushConfig.tabVibration === 1) haptics.selectionClick();
    this.#show(index);
    if (tab.route !== '/match') this.#setScrolled(false);
    // The login by SMS is a page of its own, which nobody has asked for.
    if (oneTapLogin.available && this.#firstTap && !User.isLogin) void this.#offerLogin(index);
  }

  /** Selects the tab of a route, above which nothing stays open, and hands it the arguments. False if there is none. */
  doJump(route: string, args: unknown) {
    const index = this.homeRoutes.indexOf(route);
    if (index < 0) return false;
    pages.popUntil('/navigation');
    this.#show(index);
    this.tabs[index]?.onJump?.(args);
    return true;
  }

  /** Reloads the match list on show, at most once in two seconds. */
  async doMatchLoading() {
    if (this.matchLoading) return;
    this.#setLoading(true);
    setTimeout(() => this.#setLoading(false), refreshTime);
    await container.tryFind('MatchTabController')?.current.list.doRefresh();
  }

  onMatchPageScroll() {
    if (!this.matchScrolled) this.#setScrolled(true);
  }

  @action closeLoginFloat() {
    this.showLoginFloat = false;
  }

  /** Whether a press of the back key may leave the app: the second within one and a half seconds. */
  mayExit() {
    const now = Date.now();
    const again = now - this.#lastBackPress <= 1500;
    this.#lastBackPress = now;
    if (!again) ToastUtils.showDismiss('再按一次退出Morvane', 1);
    return again;
  }

  /** The first change of tab offers a login; on the second tab a moment later, and over matches once their lists are there. */
  async #offerLogin(index: number) {
    this.#firstTap = false;
    if (index === 1) await wait(300);
    const needsLists = index === 1 && this.homeRoutes[index] === '/match';
    if (!needsLists || container.tryFind('MatchTabController')?.loading === false) {
      await container.find('OneTapLoginService').login({ dialog: true });
    }
    onEvent('xckdl');
    void User.fetchUserInfo();
  }

  @action #show(index: number) {
    this.currentIndex = index;
  }

  @action #setLoading(loading: boolean) {
    this.matchLoading = loading;
  }

  @action #setScrolled(scrolled: boolean) {
    this.matchScrolled = scrolled;
  }
}
