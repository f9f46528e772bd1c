import { action, observable } from 'mobx';
import { Controller, container } from '../../core/Container';
import { log } from '../../core/log';
import { onAbort } from '../../core/onAbort';
import { toInt } from '../../core/text';
import { wait } from '../../core/wait';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { openWithToken } from '../../kit/jump';
import { network } from '../../platform/network';
import { startAnewFor } from '../../platform/startAnewFor';
import { AppConfig } from '../../resources/AppConfig';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { ResourceEntity } from '../../resources/ResourceEntity';
import { CommonHeader } from '../../server/CommonHeader';
import type { PushPayload } from '../PushService';
import { awaitStep } from './awaitStep';
import { consent } from './consent';
import { startPage } from './startPage';

/** The pages that the launch page makes way for. */
export type NextPage = 'simpleMode' | 'webPage' | 'shell';

/** What the launch page shows for the start sequence. */
export interface LaunchViews {
  askConsent(): Promise<boolean>;
  askConsentAgain(): Promise<boolean>;
  /** Fetches and starts what the launch page itself can do without; fails without a connection. */
  startServices(): Promise<unknown>;
  /** Fetches what a page is made of; fails without a connection. */
  load(page: NextPage): Promise<unknown>;
  /** Fetches what the shell shows first. */
  fetchFirstTab(): void;
  open(page: NextPage, args: unknown): void;
}

/** The start sequence: consent, connection, services, launch ad, shell. */
export class LaunchController extends Controller {
  @observable accessor launchAd: ResourceEntity | null = null;
  /** The seconds left on the skip button; null without a launch ad. */
  @observable accessor countDown: number | null = null;
  /** Whether the next page is on its way. */
  @observable accessor leaving = false;
  /** The notification that the user opened meanwhile. */
  @observable accessor pushOpened: PushPayload | null = null;

  constructor(private readonly views: LaunchViews) {
    super();
  }

  override async onReady() {
    const services = this.#insist(this.views.startServices);
    const consents = await this.#consents();
    await services;
    if (!consents) return this.#leave('simpleMode');
    const steps = [
      () => wait(200),
      () => this.checkNetwork(),
      () => awaitStep(CommonHeader.init()),
      () => this.#startServices(),
      () => container.find('PushService').initPush(),
      () => awaitStep(container.find('AppResourceService').getAppStartConfig()),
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
    if (this.leaving || (tapImage && !this.launchAd?.href)) return;
    const start = startPage(container.find('AppResourceService').startH5);
    if (start?.inApp) return void this.#leave('webPage', start.url);
    if (start) openWithToken(start.url);
    void this.#leave('shell', tapImage ? this.launchAd : null);
  }

  /** Asks the user for a connection until there is one. */
  async checkNetwork() {
    while (network.connection === 'none' && !this.signal.aborted) {
      await ConfirmDialog.single('检测到设备当前未联网，请检查您的网络');
    }
  }

  async #consents() {
    if (consent.agreePrivacy) return true;
    const agreed = (await this.views.askConsent()) || (await this.views.askConsentAgain());
    if (agreed) consent.agreePrivacy = true;
    return agreed;
  }

  async #startServices() {
    container.find('AppResourceService').getResource();
    void FeatureSwitches.init();
    void container.find('OneTapLoginService').initUm();
    container.find('PushService').listen(payload => this.openPush(payload), this.signal);
  }

  /** Goes to the shell, which opens the notification. */
  @action openPush(payload: PushPayload) {
    this.pushOpened = payload;
    void this.#leave('shell');
  }

  async #showAd() {
    const ad = container.find('AppResourceService').appLaunchPage;
    const seconds = toInt(ad?.content);
    if (seconds === null || seconds < 0) {
      this.views.fetchFirstTab();
      await wait(500);
      this.doJump();
      return;
    }
    this.#count(ad, seconds);
    const timer = setInterval(() => {
      // The picture of the ad may never come.
      if (this.countDown === 1) this.views.fetchFirstTab();
      if (this.countDown) this.#count(ad, this.countDown - 1);
      else this.doJump();
    }, 1000);
    onAbort(this.signal, () => clearInterval(timer));
  }

  @action #count(ad: ResourceEntity | null, seconds: number) {
    this.launchAd = ad;
    this.countDown = seconds;
  }

  /** The count, a tap and a notification may meet: only the first leads on. */
  async #leave(page: NextPage, args: unknown = null) {
    if (this.leaving || this.signal.aborted) return;
    this.#setLeaving();
    if (page === 'shell') await this.#knowTabs();
    await this.#insist(() => this.views.load(page));
    if (!this.signal.aborted) this.views.open(page, (page === 'shell' && this.pushOpened) || args);
  }

  @action #setLeaving() {
    this.leaving = true;
  }

  /** The shell fixes its tabs by the server's switches for as long as it runs. */
  async #knowTabs() {
    const look = async () => (await Promise.all([FeatureSwitches.init(), AppConfig.current.getLimit()])).every(Boolean);
    // A bad line loses single replies, and a tab would be missing until the next start.
    const load = async () => {
      for (let tries = 1; !(await look()); tries++) {
        if (tries === 5 || network.connection === 'none') return false;
        await wait(200);
      }
      return true;
    };
    while (!(await awaitStep(load())) && network.connection === 'none' && !this.signal.aborted) {
      await this.checkNetwork();
    }
  }

  async #insist(load: () => Promise<unknown>) {
    while (!this.signal.aborted) {
      try {
        await load();
        return;
      } catch (error) {
        log('launch', error);
        void startAnewFor(error);
        await this.checkNetwork();
        await wait(1000);
      }
    }
  }
}
