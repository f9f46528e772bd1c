import { action, observableRef } from 'mobx';
import { Controller } from '../../core/Container';
import { log } from '../../core/log';
import { LocalStore } from '../../entity/LocalStore';
import { ResourceEntity } from '../../entity/other/ResourceEntity';
import { AppApi } from '../../server/api/AppApi';

declare module '../../core/Container' {
  interface Registry {
    AppResourceService: AppResourceService;
  }
}

type Resources = readonly ResourceEntity[];

/** The resources that the server configures for the shell of the app. What could not be loaded is empty or null. */
export class AppResourceService extends Controller {
  @observableRef accessor appLaunch: Resources | null = null;
  @observableRef accessor appStart: Resources | null = null;
  @observableRef accessor startDialogs: Resources = [];
  @observableRef accessor loginDialogs: Resources = [];
  @observableRef accessor navigationTheme: Resources | null = null;
  @observableRef accessor appLbt: Resources = [];
  @observableRef accessor resTips: Resources = [];
  @observableRef accessor floatAds: Resources = [];
  @observableRef accessor expertContact: ResourceEntity | null = null;

  /** The launch ad. */
  get appLaunchPage() {
    return this.appLaunch?.[0] ?? null;
  }

  /** Names the tab to open first. */
  get initialNavigation() {
    return this.#start(entry => entry.title === 'initial_navigation_index');
  }

  get expertApplyBanner() {
    return this.#start(entry => entry.title === 'expert_apply_banner');
  }

  /** The web page that the app starts with. */
  get startH5() {
    return this.#start(entry => entry.button === 'start_h5');
  }

  get webgames() {
    const games = this.appStart?.filter(entry => entry.title === 'web-game-entry');
    return games?.length ? games : null;
  }

  getAppLaunchConfig() {
    return this.#load('app_launch', resources => {
      this.appLaunch = resources;
      LocalStore.appLaunch = resources;
    });
  }

  getAppStartConfig() {
    return this.#load('app_start', resources => {
      this.appStart = resources;
      this.startDialogs = [...this.startDialogs, ...resources.filter(isDialog)];
    });
  }

  getAppLoginConfig() {
    return this.#load('app_login', resources => {
      this.loginDialogs = [...this.loginDialogs, ...resources.filter(isDialog)];
    });
  }

  /** Starts what nothing waits for. */
  getResource() {
    void this.getNavigationBarTheme();
    void this.getExpertCS();
    void this.getAppLbt();
    void this.getTips();
    void this.getAds();
  }

  getNavigationBarTheme() {
    return this.#load('navigation_theme', resources => (this.navigationTheme = resources));
  }

  getAppLbt() {
    return this.#load('app_lbt', resources => (this.appLbt = resources));
  }

  getTips() {
    return this.#load('app_res_tips', resources => (this.resTips = resources));
  }

  getAds() {
    return this.#load('app_ads_float', resources => (this.floatAds = resources));
  }

  /** The stored contact serves until the server names another. */
  async getExpertCS() {
    this.#contact(LocalStore.expertContact);
    const take = (resources: Resources) => {
      this.expertContact = resources.findLast(entry => entry.button === 'expert_cs') ?? this.expertContact;
      LocalStore.expertContact = this.expertContact?.toJson() ?? {};
    };
    await this.#load('app_res_contact', take, {});
  }

  @action logout() {
    this.loginDialogs = [];
  }

  #start(fits: (entry: ResourceEntity) => boolean) {
    return this.appStart?.findLast(fits) ?? null;
  }

  @action #contact(json: unknown) {
    try {
      this.expertContact = ResourceEntity.fromJson(json);
    } catch (error) {
      log('expert contact', error);
    }
  }

  /** A list that doesn't arrive leaves everything as it was. */
  async #load(
    key: string,
    take: (resources: Resources) => void,
    options: { receiveTimeout?: number } = { receiveTimeout: 2000 },
  ) {
    try {
      const resources = await AppApi.getAppList(key, options);
      if (resources) action(take)(resources);
    } catch (error) {
      log(key, error);
    }
  }
}

const isDialog = (entry: ResourceEntity) => entry.button === 'dialog';
