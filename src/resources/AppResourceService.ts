import { action, observableRef } from 'mobx';
import { Controller } from '../core/Container';
import { Failure } from '../core/Failure';
import { object } from '../core/record';
import { json, stored } from '../platform/stored';
import { rememberUser } from '../server/rememberUser';
import { AppApi } from './AppApi';
import { loadResources, type Resources } from './loadResources';
import { ResourceEntity } from './ResourceEntity';

declare module '../core/Container' {
  interface Registry {
    AppResourceService: AppResourceService;
  }
}

/** Nothing at the start waits longer for a list that has been asked for. */
const quick = { receiveTimeout: 2000 };

const kept = stored({ appLaunch: json(object), expertContact: json(ResourceEntity) });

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

  readonly getAppLaunchConfig = loadResources(
    'app_launch',
    resources => {
      this.appLaunch = resources;
      kept.appLaunch = { list: resources.map(resource => resource.toJson()) };
    },
    quick,
  );

  readonly getAppStartConfig = loadResources(
    'app_start',
    resources => {
      this.appStart = resources;
      this.startDialogs = resources.filter(isDialog);
    },
    quick,
  );

  readonly getNavigationBarTheme = loadResources('navigation_theme', list => (this.navigationTheme = list), quick);
  readonly getAppLbt = loadResources('app_lbt', list => (this.appLbt = list), quick);
  readonly getTips = loadResources('app_res_tips', list => (this.resTips = list), quick);
  readonly getAds = loadResources('app_ads_float', list => (this.floatAds = list), quick);

  readonly #getContact = loadResources('app_res_contact', resources => {
    this.expertContact = resources.findLast(entry => entry.button === 'expert_cs') ?? this.expertContact;
    kept.expertContact = this.expertContact;
  });

  /** Starts what nothing waits for. */
  getResource() {
    void this.getNavigationBarTheme();
    void this.getExpertCS();
    void this.getAppLbt();
    void this.getTips();
    void this.getAds();
  }

  /** The stored contact serves until the server names another. */
  async getExpertCS() {
    if (!this.expertContact) this.#takeStoredContact();
    await this.#getContact();
  }

  /** Every login adds its popups, unless another user has logged in meanwhile. */
  async getAppLoginConfig() {
    const isSameUser = rememberUser();
    const resources = await AppApi.getAppList('app_login', quick);
    if (!(resources instanceof Failure) && isSameUser()) this.#addLoginDialogs(resources.filter(isDialog));
  }

  @action logout() {
    this.loginDialogs = [];
  }

  #start(fits: (entry: ResourceEntity) => boolean) {
    return this.appStart?.findLast(fits) ?? null;
  }

  @action #addLoginDialogs(dialogs: Resources) {
    this.loginDialogs = [...this.loginDialogs, ...dialogs];
  }

  @action #takeStoredContact() {
    this.expertContact = kept.expertContact ?? new ResourceEntity();
  }
}

const isDialog = (entry: ResourceEntity) => entry.button === 'dialog';
