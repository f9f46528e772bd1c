import { computed } from 'mobx';
import { Controller } from '../core/Container';
import { object, truth } from '../core/record';
import { json, stored } from '../platform/stored';
import { loadAds } from './banner/adPlaces';
import { ResourceEntity } from './ResourceEntity';
import { resourceList, resourcesIn } from './resourceList';

declare module '../core/Container' {
  interface Registry {
    AppResourceService: AppResourceService;
  }
}

const kept = stored({ appLaunch: json(object), expertContact: json(ResourceEntity), hasWebgames: truth });

const isDialog = (entry: ResourceEntity) => entry.button === 'dialog';
const startEntry = (fits: (entry: ResourceEntity) => boolean) => resourcesIn('app_start').findLast(fits) ?? null;

/** The resources that the server configures for the shell of the app. What could not be loaded is empty or null. */
export class AppResourceService extends Controller {
  /** The launch ad. */
  get appLaunchPage() {
    return resourcesIn('app_launch')[0] ?? null;
  }

  /** Names the tab to open first. */
  get initialNavigation() {
    return startEntry(entry => entry.title === 'initial_navigation_index');
  }

  get expertApplyBanner() {
    return startEntry(entry => entry.title === 'expert_apply_banner');
  }

  /** The web page that the app starts with. */
  get startH5() {
    return startEntry(entry => entry.button === 'start_h5');
  }

  get webgames() {
    const games = resourcesIn('app_start').filter(entry => entry.title === 'web-game-entry');
    return games.length ? games : null;
  }

  /** Whether some will probably come: nothing may jump when they do. */
  get expectsWebgames() {
    return resourceList('app_start').phase === 'loading' && kept.hasWebgames === true;
  }

  @computed get startDialogs() {
    return resourcesIn('app_start').filter(isDialog);
  }

  /** Those for the user who is logged in. */
  @computed get loginDialogs() {
    return resourcesIn('app_login').filter(isDialog);
  }

  get navigationTheme() {
    return resourcesIn('navigation_theme');
  }

  get appLbt() {
    return resourcesIn('app_lbt');
  }

  get resTips() {
    return resourcesIn('app_res_tips');
  }

  get floatAds() {
    return resourcesIn('app_ads_float');
  }

  /** The stored one serves until the server names another. */
  get expertContact() {
    const contact = resourcesIn('app_res_contact').findLast(entry => entry.button === 'expert_cs');
    return contact ?? kept.expertContact ?? new ResourceEntity();
  }

  async getAppLaunchConfig() {
    if (!(await resourceList('app_launch').look())) return;
    kept.appLaunch = { list: resourcesIn('app_launch').map(resource => resource.toJson()) };
  }

  getAppStartConfig = async () => {
    if (await resourceList('app_start').look()) kept.hasWebgames = this.webgames !== null;
  };

  getAppLoginConfig = resourceList('app_login').renew;

  /** Starts what nothing waits for. */
  getResource() {
    for (const key of ['navigation_theme', 'app_lbt', 'app_res_tips', 'app_ads_float']) void resourceList(key).look();
    void loadAds();
    void this.#getExpertCS();
  }

  async #getExpertCS() {
    if (await resourceList('app_res_contact').look()) kept.expertContact = this.expertContact;
  }
}
