import { action, observable } from 'mobx';
import { Controller, container } from '../../core/Container';
import { log } from '../../core/log';
import { LocalStore } from '../../entity/LocalStore';
import type { ResourceEntity } from '../../entity/other/ResourceEntity';
import { network } from '../../platform/network';
import { CommonHeader } from '../../server/http/CommonHeader';
import { openWithToken } from '../../utils/jump';
import { toInt } from '../../utils/text';
import { ConfirmDialog } from '../../widgets/dialog/ConfirmDialog';
import { FeatureSwitches } from '../service/FeatureSwitches';

declare module '../../core/Container' {
  interface Registry {
    LaunchController: LaunchController;
  }
}

/** What the launch page shows for the start sequence. */
export interface LaunchViews {
  askConsent(): Promise<boolean>;
  askConsentAgain(): Promise<boolean>;
  openSimpleMode(): void;
  openWebPage(url: string): void;
  openShell(args: unknown): void;
}

const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));

/** The start sequence: consent, connection, services, launch ad, shell. */
export class LaunchController extends Controller {
  @observable accessor launchAd: ResourceEntity | null = null;
  /** The seconds left on the skip button; null without a launch ad. */
  @observable accessor countDown: number | null = null;
  @observable accessor pushOpened = false;

  #left = false;

  constructor(private readonly views: LaunchViews) {
    super();
  }

  override async onReady() {
    if (!(await this.#consents())) {
      if (!this.signal.aborted) this.views.openSimpleMode();
      return;
    }
    const steps = [
      () => wait(200),
      () => this.checkNetwork(),
      () => CommonHeader.init(),
      () => this.#startServices(),
      () => container.find('PushService').initPush(),
      () => container.find('AppResourceService').getAppStartConfig(),
    ];
    for (const step of steps) {
      // A step that fails costs only itself.
      await step().catch(error => log('launch', error));
      if (this.signal.aborted) return;
    }
    await this.#showAd();
  }

  /** Goes on from the launch ad; a tap on its picture does so only when it leads somewhere. */
  doJump({ tapImage = false } = {}) {
    if (tapImage && !this.launchAd?.href) return;
    const args = tapImage ? this.launchAd : null;
    const start = startPage(container.find('AppResourceService').startH5);
    if (start?.inApp) this.#leave(() => this.views.openWebPage(start.url));
    else {
      if (start && !this.#left) openWithToken(start.url);
      this.toHomePage(args);
    }
  }

  toHomePage(args: unknown) {
    this.#leave(() => this.views.openShell(args));
  }

  /** Asks the user for a connection until there is one. */
  async checkNetwork() {
    while (network.connection === 'none' && !this.signal.aborted) {
      await ConfirmDialog.single('检测到设备当前未联网，请检查您的网络');
    }
  }

  async #consents() {
    if (LocalStore.agreePrivacy) return true;
    const agreed = (await this.views.askConsent()) || (await this.views.askConsentAgain());
    if (agreed) LocalStore.agreePrivacy = true;
    return agreed;
  }

  async #startServices() {
    container.find('AppResourceService').getResource();
    void FeatureSwitches.init();
    void container.find('OneTapLoginService').initUm();
    container.find('PushService').listen(payload => this.#openPush(payload), this.signal);
  }

  @action #openPush(payload: unknown) {
    this.pushOpened = true;
    this.toHomePage(payload);
  }

  async #showAd() {
    const ad = container.find('AppResourceService').appLaunchPage;
    const seconds = toInt(ad?.content);
    if (seconds === null || seconds < 0) {
      await wait(500);
      this.doJump();
      return;
    }
    this.#count(ad, seconds);
    const timer = setInterval(() => {
      if (this.countDown) this.#count(ad, this.countDown - 1);
      else this.doJump();
    }, 1000);
    this.signal.addEventListener('abort', () => clearInterval(timer));
  }

  @action #count(ad: ResourceEntity | null, seconds: number) {
    this.launchAd = ad;
    this.countDown = seconds;
  }

  /** The count, a tap and a notification may meet: only the first leads on. */
  #leave(open: () => void) {
    if (this.#left || this.signal.aborted) return;
    this.#left = true;
    open();
  }
}

/** The web page that the server wants at the start, or null when its entry is unreadable. */
function startPage(entry: ResourceEntity | null) {
  try {
    if (!entry?.href) return null;
    return { url: entry.href, inApp: JSON.parse(entry.content ?? '').inApp === 1 };
  } catch (error) {
    log('start page', error);
    return null;
  }
}
