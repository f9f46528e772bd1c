import { setTimeout as wait } from 'node:timers/promises';
import { type Browser, type BrowserContext, expect, type Locator, type Page, type TestInfo } from '@playwright/test';
import type { Notification } from '../../backend/Notifications.ts';
import type { Outcome } from '../../backend/payments/Cashier.ts';
import type { Trouble } from '../../backend/Troubles.ts';
import { drag } from './drag.ts';
import { forwardEvents } from './forwardEvents.ts';
import { helpOldBrowser, isOfAge } from './helpOldBrowser.js';
import { isFree, tap } from './tap.ts';
import { noteTold } from './told.ts';
import { arrived } from './touch.ts';

interface PhoneOptions {
  /** Whether the user has agreed to the privacy terms at an earlier start. */
  consented?: boolean;
  width?: number;
  height?: number;
  /** How high the status bar is that lies over the app. */
  statusBar?: number;
  /** Whether the user has logged in at an earlier start. */
  isLoggedIn?: boolean;
  /** Whether the user has long been here, with coins, coupons and orders. */
  hasPast?: boolean;
  /** The local time at which the app opens; the world's and the phone's clock agree. */
  clock?: string;
  /** The bottom tab that the app opens on. */
  startsOn?: '首页' | '赛事';
  /** The popups, ads and updates that the server has on offer, by the names that `backend/resources/offers.ts` gives. */
  offers?: readonly string[];
  /** Whether goals and notifications arrive, whose cards may lie over what is to be tapped. */
  live?: boolean;
}

/** How many there have been in this world. */
let users = 0;

const intervals = [100];

const units = { s: 1000, m: 60_000, h: 3_600_000 };

/** The app in the hands of a user. */
export class App {
  /** The open window, for what users can't do. */
  page!: Page;
  readonly #complaints: string[] = [];
  readonly #expected: RegExp[] = [];
  #context: BrowserContext | undefined;

  constructor(
    private readonly address: string,
    private readonly browser: Browser,
    private readonly testInfo: TestInfo,
  ) {}

  /** Opens the app on a phone of one's own. */
  async open(options?: PhoneOptions) {
    await this.takePhone(options);
    await this.start();
  }

  /** Opens the app from its icon. */
  async start() {
    await this.page.goto(this.address);
  }

  /** Takes a phone in hand, on which the app is not open yet: `follow`, `openMatch` and the like start it right there. */
  async takePhone(options: PhoneOptions = {}) {
    const {
      consented = true,
      isLoggedIn = false,
      width = 390,
      height = 844,
      statusBar = 0,
      hasPast = false,
      clock = '2026-03-05T20:30:00',
      startsOn = '赛事',
      offers = [],
      live = false,
    } = options;
    await this.command('begin', {});
    await this.command('offer', startsOn === '赛事' ? [...offers, 'matchesFirst'] : offers);
    await this.command('clock', { time: clock });
    // Each user has a phone of their own; the back end knows the past of those whose numbers end in 88.
    const phone = `139${String(++users).padStart(6, '0')}${hasPast ? '88' : '00'}`;
    const kept: Record<string, string> = { 'phone-number': phone };
    if (consented) kept['morvane.agreePrivacy'] = 'true';
    if (isLoggedIn) {
      const login = await this.command('logIn', { phone });
      kept['morvane.loginAuth'] = JSON.stringify(JSON.stringify(login));
    }
    this.#context = await this.browser.newContext({ viewport: { width, height } });
    // Playwright's own way to fill the store opens a page for it.
    await this.#context.addInitScript(fillStore, { ...kept, origin: new URL(this.address).origin });
    this.page = await this.#context.newPage();
    if (statusBar) {
      const browser = await this.#context.newCDPSession(this.page);
      await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: statusBar } });
    }
    await this.page.clock.install({ time: clock });
    await this.page.addInitScript(noteTold);
    await helpOldBrowser(this.page);
    this.#listen();
    await forwardEvents(this.page, live ? await this.command<number>('socket', {}) : null);
  }

  /** Leaves the app and starts it again. */
  async restart() {
    await this.page.reload();
  }

  /** Goes on from the launch ad to the bottom tabs. On a busy machine the ad may be over before a finger reaches it. */
  async enter() {
    const skip = this.page.getByRole('button', { name: '跳过' });
    const tabs = this.page.getByRole('navigation');
    await skip.or(tabs).waitFor();
    await skip.tap({ timeout: 3000 }).catch(() => {});
    await tabs.waitFor();
  }

  /** The page that is on top, or is just coming there. */
  get top() {
    return this.page.locator('[data-phase]:not([data-phase=leaving])').last();
  }

  /** What lies neither below a popup nor on a page beside the one on show, nor on one that is just leaving. */
  get #onShow() {
    return this.page.locator(':not([inert] *, [aria-hidden=true] *, [data-phase=leaving] *)');
  }

  /** Opens a page by its name, as a notification does that starts the app. */
  async follow(path: string, args?: string, params?: object) {
    const payload = JSON.stringify({ path, arguments: args, ...(params && { params: JSON.stringify(params) }) });
    await this.page.goto(`${this.address}?notification=${encodeURIComponent(payload)}`);
  }

  /** Taps this, or the control, or else the text, with exactly this name. */
  async tap(target: string | Locator) {
    const find = async () => (typeof target === 'string' ? await this.#find(target) : target);
    // What is found may go away below a page that is just opening: then it has to be looked for again.
    await expect(async () => {
      const found = await find();
      for (let tries = 0; tries < 10 && !(await found.evaluate(isFree, tries === 4, { timeout: 2000 })); tries++) {
        await wait(100);
      }
      await found.tap({ trial: true, timeout: 2000 });
    }).toPass({ intervals });
    await tap(await find());
  }

  async #find(name: string) {
    const find = (found: Locator) => this.#onShow.and(found).filter({ visible: true }).first();
    const control = find(this.page.getByRole('button', { name, exact: true }));
    const text = find(this.page.getByText(name, { exact: true }));
    await control.or(text).first().waitFor();
    return (await control.count()) ? control : text;
  }

  /** Types into the field of this name. */
  async type(field: string, text: string) {
    await this.#onShow
      .and(this.page.getByLabel(field, { exact: true }))
      .and(this.page.locator('input, textarea'))
      .fill(text);
  }

  /** Logs in with the phone's own number, from the bar that invites to it. */
  async logIn() {
    await this.tap('去登录');
    await this.tap('已阅读并同意');
    await this.tap('本机号码一键登录');
    await this.tap('跳过');
    await this.seesNot('输入邀请人', '去登录');
  }

  /** Lets all logins expire, as they do after a while. */
  async expireLogins() {
    await this.command('expire', {});
  }

  /** Reads the code in the captcha picture. */
  async readCaptcha() {
    const address = await this.page.locator('img[src*="kaptcha?key="]').getAttribute('src');
    return this.command<string>('captcha', { key: new URL(address!).searchParams.get('key') });
  }

  /** Reads the code in the last SMS that a phone has got. */
  readSms(phone: string) {
    return this.command<string>('sms', { phone });
  }

  /** Waits until all these texts are on screen, or have been told since the last touch. */
  async sees(...texts: (string | RegExp)[]) {
    for (const text of texts) {
      await expect
        .poll(async () => (await this.#isOnScreen(text)) || this.#wasTold(text), {
          message: `"${text}" should be on screen`,
          intervals,
        })
        .toBe(true);
    }
  }

  /** Waits until none of these texts is on screen. */
  async seesNot(...texts: (string | RegExp)[]) {
    for (const text of texts) {
      await expect.poll(() => this.#isOnScreen(text), { message: `"${text}" should not be on screen` }).toBe(false);
    }
  }

  /** Opens a match of some kind, told by its row in the lists, perhaps on one of its tabs. It is football unless told. */
  async openMatch(
    kind: { sportsId?: 1 | 2; [field: string]: unknown },
    params?: { tabName?: string; expertId?: string },
  ) {
    const id = await this.command<number>('match', kind);
    const isFootball = kind.sportsId !== 2;
    await this.follow(isFootball ? '/soccer/detail' : '/basket/detail', String(id), params);
    // A live video soon takes the place of the header.
    await this.sees(isFootball ? '赛况' : /^(\[主|赛况$)/);
    return id;
  }

  /** Opens a league of some kind, told by its channel and by a text in its stages, perhaps on one of its tabs. */
  async openLeague(kind: { sportsId?: 1 | 2; [field: string]: unknown }, index = 0) {
    const id = await this.command<number>('league', kind);
    await this.follow('/league/detail', String(id), { type: String((kind.sportsId ?? 1) - 1), index: String(index) });
    await this.sees('积分', '赛程');
    return id;
  }

  /** Opens an expert's plan of some kind, told by the fields that its page gets; a list by its length. */
  async openPlan(kind: object) {
    const id = await this.command<number>('plan', kind);
    await this.follow('/expert/viewpoint', String(id));
    await this.sees('友情提示');
  }

  /** Opens an article (1), post (2) or video (3), told by the fields that its page gets and its least `comments`. */
  async openNews(kind: { type: 1 | 2 | 3; comments?: number; [field: string]: unknown }) {
    const id = await this.command<number>('news', kind);
    await this.follow(kind.type === 3 ? '/home/videoNews' : '/home/news', String(id));
    return id;
  }

  /** Opens the home page of an expert of some kind, told by the fields that it gets, perhaps on one of its tabs. */
  async openExpert(kind: object, index = '') {
    const id = await this.command<string>('expert', kind);
    await this.follow('/user/page', id, { type: '2', index });
    return id;
  }

  /** Opens an issue of a plan form by its state (2 hit, 3 missed) and the number of its stages. */
  async openIssue(kind: { state: number; stages: number }) {
    const id = await this.command<number>('issue', kind);
    await this.follow('/expert/planForm/detail', String(id));
  }

  /** Pulls the page down by the finger, as far as told. */
  pull(distance = 200) {
    return drag(this.page, { x: 0, y: distance });
  }

  /** Swipes across the middle of the page, or at the height of a text, and waits until nothing glides: a tap would only stop it. */
  async swipe(direction: 'left' | 'right' | 'up' | 'down', at?: string) {
    const { width, height } = this.page.viewportSize()!;
    const [x, y] = { left: [-0.7, 0], right: [0.7, 0], up: [0, -0.5], down: [0, 0.5] }[direction] as [number, number];
    const box = at ? await this.page.getByText(at, { exact: true }).boundingBox() : null;
    await drag(this.page, { x: x * width, y: y * height }, box ? box.y + box.height / 2 : undefined);
    for (let place = ''; place !== (place = await this.page.evaluate(readScrolling)); ) await wait(100);
  }

  /** Presses the back key, once the page on top has arrived. */
  async back() {
    await arrived(this.page);
    await this.page.evaluate(() => history.back());
  }

  /** Sends a notification, and tells how many phones it has reached. */
  notify(notification: Notification) {
    return this.command<number>('notify', notification);
  }

  /** Lets something go wrong with the next call of an API path, or with all from now on. */
  trouble(path: string, trouble: Omit<Trouble, 'edit'> & { always?: boolean }) {
    return this.command('trouble', { path, ...trouble });
  }

  /** Says how the next payment in money ends: the pay service's code, and whether the money has moved. */
  endPayment(outcome: Outcome) {
    return this.command('payment', outcome);
  }

  /** Lets time pass for the world and the phone: "30s", "10m", "2h". */
  async advance(time: `${number}${keyof typeof units}`) {
    const milliseconds = Number.parseFloat(time) * units[time.at(-1) as keyof typeof units];
    await this.command('clock', { advance: milliseconds });
    await this.page.clock.fastForward(milliseconds);
  }

  /** Hides the app, as when the user turns to another one, or brings it back. */
  async turn(state: DocumentVisibilityState) {
    await this.page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }

  async screenshot(name: string) {
    await this.page.screenshot({ path: this.testInfo.outputPath(`${name}.png`) });
  }

  /** Errors that belong to the journey. */
  expectError(pattern: RegExp) {
    this.#expected.push(pattern);
  }

  /** The other ones. */
  get unexpectedErrors() {
    return this.#complaints.filter(complaint => !this.#expected.some(pattern => pattern.test(complaint)));
  }

  async close() {
    await this.#context?.close();
    expect(this.unexpectedErrors, 'errors in the console').toEqual([]);
  }

  /** Looks into web pages inside the app, too. */
  async #isOnScreen(text: string | RegExp) {
    const found = this.page.frames().map(frame => {
      const named = frame.getByText(text).or(frame.getByLabel(text)).or(frame.getByAltText(text));
      // A frame that is just going away shows nothing.
      return named.evaluateAll(areOnScreen).catch(() => false);
    });
    return (await Promise.all(found)).includes(true);
  }

  async #wasTold(text: string | RegExp) {
    const told = await this.page.evaluate(() => window.told).catch(() => []);
    return told.some(line => (typeof text === 'string' ? line.includes(text) : text.test(line)));
  }

  #listen() {
    const complain = (text: string) => this.#complaints.push(text);
    this.page.on('console', message => {
      if (/error|warning/.test(message.type()) && !isOfAge(message.text())) complain(message.text());
    });
    this.page.on('pageerror', error => complain(String(error.stack)));
    this.page.on('requestfailed', request => {
      // A page that is left ends what it was loading.
      const reason = request.failure()?.errorText;
      if (reason !== 'net::ERR_ABORTED') complain(`${request.url()}: ${reason}`);
    });
  }

  /** Tells the back end what only tests can: see `backend/plugin.ts`. */
  async command<Answer>(name: string, wishes: unknown): Promise<Answer> {
    const answer = await fetch(`${this.address}test/${name}`, { method: 'POST', body: JSON.stringify(wishes) });
    if (!answer.ok) throw new Error(`${name}: ${answer.status} ${await answer.text()}`);
    return answer.json();
  }
}

/** Runs in each page before the app: what the phone has kept is there when the first one starts. */
function fillStore({ origin, ...kept }: Record<string, string>) {
  if (self.origin === origin && !localStorage.length) Object.assign(localStorage, kept);
}

/** Runs in the page: how far everything has been scrolled. */
const readScrolling = () =>
  Array.from(document.querySelectorAll('*'), ({ scrollLeft, scrollTop }) => scrollLeft + scrollTop).join();

/** Runs in the page. */
const areOnScreen = (elements: Element[]) =>
  elements.some(element => {
    const { left, top, right, bottom } = element.getBoundingClientRect();
    const inWindow = right > Math.max(left, 0) && bottom > 0 && left < innerWidth && top < innerHeight;
    return inWindow && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  });
