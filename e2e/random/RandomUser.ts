import { readFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { answers } from '../../backend/answers.ts';
import type { Trouble } from '../../backend/Troubles.ts';
import { Random } from '../../backend/world/Random.ts';
import type { App } from '../driver/App.ts';
import { type Point, touch } from '../driver/touch.ts';
import type { Fault } from './Fault.ts';
import { findControl } from './findControl.ts';
import { noteJumps } from './jumps.ts';
import { oddities, spoil } from './spoil.ts';

const paths = Object.keys(answers);
const routes = Array.from(
  readFileSync('src/app/routes.ts', 'utf8').matchAll(/^ {2}'(\/[^']*)':/gm),
  ([, name]) => name!,
);
const offers = ['matchesFirst', 'update', 'popup', 'picturePopup', 'loginPopup', 'floatAd', 'startPage'];
const clocks = ['2026-03-01T00:01:00', '2026-03-05T09:15:00', '2026-03-05T20:30:00', '2026-03-09T23:58:00'];
const goal = {
  scope: [],
  status: 1,
  holdTime: 5,
  data: { secTag: '进球', topTeamName: '甲', topTeamScore: '1', highLight: 0, matchVtlId: 1 },
};
const troubles: readonly Trouble[] = [
  { code: 401 },
  { code: 500, text: '出错了' },
  { code: 1003 },
  { status: 404 },
  { status: 502 },
  { status: 513 },
  { delay: 3000 },
  { late: 20_000 },
  { silent: true },
];

/** What happens, and how often among a thousand steps. */
const habits = {
  tap: 480,
  tapTwice: 40,
  tapAnywhere: 40,
  swipe: 100,
  pull: 30,
  press: 8,
  back: 60,
  type: 60,
  turn: 15,
  loseConnection: 15,
  hide: 15,
  pass: 40,
  start: 12,
  makeTrouble: 40,
  spoilReplies: 15,
  spoilStore: 6,
  tellEvent: 30,
  notify: 12,
  offer: 5,
  expireLogin: 3,
  watch: 40,
  logIn: 12,
  handOver: 5,
} as const;
type Habit = keyof typeof habits;

/** What gives the app something to show that no server or store would. */
const spoiling: readonly Habit[] = ['spoilReplies', 'spoilStore'];

const scheduleOf = (fits: (name: Habit) => boolean) =>
  (Object.entries(habits) as [Habit, number][]).flatMap(([name, often]) =>
    fits(name) ? Array<Habit>(often).fill(name) : [],
  );
const schedules = { rough: scheduleOf(() => true), gentle: scheduleOf(name => !spoiling.includes(name)) };

/**
 * Somebody who does random things to the app, and somebody who does them to the phone and the server around it. The
 * same seed does the same again, as far as timing allows.
 */
export class RandomUser {
  readonly #random: Random;
  readonly #phone: string;
  /** Half of the users meet only what is real: then whatever looks wrong is wrong. */
  readonly isGentle: boolean;
  /** What has jumped while the user only looked. */
  readonly jumps: Fault[] = [];
  /** The names of those who have had the phone. */
  readonly #owners = new Set<string>();
  #address = '';

  constructor(
    readonly app: App,
    seed: number,
  ) {
    this.#random = new Random(seed);
    this.isGentle = this.#random.chance(0.5);
    this.#phone = String(13_800_000_000 + seed);
  }

  get #page() {
    return this.app.page;
  }

  /** Whether the user has left the app. */
  get isAway() {
    return this.#page.url() === 'about:blank';
  }

  async begin() {
    await this.app.open({
      consented: this.#random.chance(0.7),
      live: true,
      clock: this.#random.pick(clocks),
      startsOn: this.#random.pick(['首页', '赛事']),
    });
    this.#address = this.#page.url();
    await this.#page.addInitScript(noteJumps);
    await this.#page.evaluate(noteJumps);
    // The driver's clock is a script in every frame, the ones without scripts included.
    this.app.expectError(/^Blocked script/);
    this.#page.context().on('page', page => page.close());
  }

  /** Does one thing and tells what. */
  async step() {
    const habit = this.isAway ? 'start' : this.#random.pick(schedules[this.isGentle ? 'gentle' : 'rough']);
    if (/lose|[tT]rouble|spoil/.test(habit)) this.app.expectError(/Failed to load resource|net::ERR_/);
    const told = await this[habit]();
    await wait(this.#random.next() ** 3 * 40);
    if (this.#random.chance(0.04)) await this.endTrouble();
    return `${habit} ${typeof told === 'string' ? told.trim().slice(0, 200) : ''}`;
  }

  /** Goes back to the bottom tabs, as must always be possible once all trouble is over. Tells whether it was. */
  async goHome() {
    await Promise.all([
      this.endTrouble(),
      this.app.command('offer', []),
      this.#page.setViewportSize({ width: 390, height: 844 }),
    ]);
    for (let tries = 0; tries < 40; tries++) {
      const find = (selector: string) => findControl(this.#page, this.#random, selector);
      if (await find('nav button')) return true;
      // Some dialogs and forms want an answer. Others open again with it: two steps back lead out of these.
      const isTurn = tries % 3 === 2;
      // Yes may lead to a page from which the same question comes back: then no.
      const which = tries % 2 ? 'first' : 'last';
      const answer =
        isTurn && (await find(`[role=alertdialog] button:${which}-child, [role=dialog] button, input ~ button`));
      if (this.isAway) await this.start();
      else if (answer) await touch(this.#page, [answer.middle]);
      else if (await find('img[alt=Morvane]')) await this.app.advance('1s');
      // They may have come just now: a step back would lead out of the app.
      else if (await find('nav button')) return true;
      else await this.back();
      await wait(300);
    }
    return false;
  }

  async endTrouble() {
    await Promise.all([
      this.app.command('trouble', {}),
      this.#page.unrouteAll({ behavior: 'ignoreErrors' }),
      this.#page.context().setOffline(false),
    ]);
  }

  async tap(times = 1) {
    const control = await findControl(this.#page, this.#random);
    // A toast takes all touches for a second.
    if (!control) return this.app.advance('1s');
    for (let i = 0; i < times; i++) await touch(this.#page, [control.middle]);
    return control.name;
  }

  tapTwice() {
    return this.tap(2);
  }

  tapAnywhere() {
    return touch(this.#page, [this.#point()]);
  }

  swipe() {
    return touch(this.#page, [this.#point()], [this.#point()]);
  }

  pull() {
    return this.app.pull(350);
  }

  press() {
    const point = this.#point();
    return touch(this.#page, [point], [point], 700);
  }

  back() {
    return this.app.back();
  }

  async type() {
    const field = await findControl(this.#page, this.#random, 'input, textarea');
    if (!field) return this.tap();
    await touch(this.#page, [field.middle]);
    const captcha = await this.#page.evaluate(
      () => document.querySelector<HTMLImageElement>('img[src*="kaptcha?key="]')?.src.split('key=')[1] ?? '',
    );
    const text = String(
      this.#random.pick([
        this.#phone,
        await this.app.readSms(this.#phone),
        await this.app.command('captcha', { key: captcha }),
        this.isGentle ? '测试' : this.#random.pick(oddities),
      ]),
    );
    await this.#page.keyboard.press('ControlOrMeta+A');
    await this.#page.keyboard.insertText(text);
    return text;
  }

  turn() {
    const sizes = this.isGentle
      ? [
          [360, 412],
          [640, 780, 915],
        ]
      : [
          [320, 390, 844, 1024],
          [300, 480, 844],
        ];
    const [width, height] = sizes.map(lengths => this.#random.pick(lengths)) as [number, number];
    return this.#page.setViewportSize({ width, height });
  }

  loseConnection() {
    return this.#page.context().setOffline(true);
  }

  async hide() {
    for (const state of ['hidden', 'visible'] as const) {
      await this.app.turn(state);
      await this.pass();
    }
  }

  /** Lets time pass, from a moment to a day. */
  async pass() {
    await this.app.advance(`${10 ** (this.#random.next() * 6 - 1)}s`);
  }

  /** Starts the app anew, and mostly waits until the launch ad is over. */
  async start() {
    await this.endTrouble();
    await this.#page.goto(this.#address, { waitUntil: 'commit' });
    for (let i = 0; i < 4 && this.#random.chance(0.9); i++) {
      await this.app.advance('1.5s');
      await wait(150);
    }
  }

  async makeTrouble() {
    const odd = { body: String(this.#random.pick(oddities)) };
    const trouble = this.#random.pick(this.isGentle ? troubles : [...troubles, odd]);
    const wishes = { ...trouble, always: this.#random.chance(0.5) };
    const path = this.#random.pick(paths);
    await this.app.trouble(path, wishes);
    return `${path} ${JSON.stringify(wishes)}`;
  }

  spoilReplies() {
    return this.#page.route('**/h5/app/common', async route => {
      try {
        const response = await route.fetch();
        const { d } = await response.json();
        await route.fulfill({ response, json: { c: 200, d: spoil(d, this.#random) } });
      } catch {
        await route.abort().catch(() => {});
      }
    });
  }

  async spoilStore() {
    const stored = Object.entries(await this.#page.evaluate(() => ({ ...localStorage })));
    const spoilt = stored
      .filter(() => this.#random.chance(0.3))
      .map(([key, text]): [string, string] => [
        key,
        this.#random.chance(0.3) ? text.slice(0, this.#random.below(text.length)) : String(spoil(text, this.#random)),
      ]);
    await this.#page.evaluate(entries => {
      for (const [key, text] of entries) localStorage.setItem(key, text);
    }, spoilt);
    await this.start();
    return JSON.stringify(spoilt);
  }

  async tellEvent() {
    const event = { ...structuredClone(goal), eventType: this.#random.pick([8101, 8201, 8202, 9]) };
    const spoilt = this.isGentle ? event : (spoil(event, this.#random) ?? null);
    await this.app.command('event', spoilt);
    return JSON.stringify(spoilt);
  }

  async notify() {
    await this.endTrouble();
    const notification = this.isGentle
      ? { path: this.#random.pick(routes) }
      : {
          path: this.#random.pick([...routes, ...oddities]),
          arguments: this.#random.pick([this.#page.url(), ...oddities]),
          params: this.#random.pick(oddities),
        };
    await this.app.command('notify', notification);
    return JSON.stringify(notification);
  }

  async offer() {
    const names = offers.filter(() => this.#random.chance(0.4));
    await this.app.command('offer', names);
    return names.join();
  }

  expireLogin() {
    return this.app.expireLogins();
  }

  /** Only looks for a moment. Nothing should move. */
  async watch() {
    await this.#page.evaluate(() => window.beginToLook());
    await wait(1500);
    this.jumps.push(...(await this.#page.evaluate(() => window.jumps)));
  }

  /** Logs in, if the app invites to it. */
  async logIn() {
    for (const name of ['去登录', '已阅读并同意', '本机号码一键登录', '跳过']) {
      const button = this.#page.getByRole('button', { name, exact: true });
      const control = (await button.count()) ? button : this.#page.getByText(name, { exact: true });
      await control
        .last()
        .tap({ timeout: 2000 })
        .catch(() => {});
    }
  }

  /** The login ends, and somebody else goes on with the phone. */
  async handOver() {
    const number = `137${String(this.#random.below(1e8)).padStart(8, '0')}`;
    await this.#page.evaluate(number => localStorage.setItem('phone-number', number), number);
    await this.app.trouble('/user/usr-do/login', { code: 500 });
    await this.app.expireLogins();
    return number;
  }

  /** Whose name still stands on the phone although somebody else has logged in since, or has yet to do so. */
  async findStranger() {
    const { owner, shown } = await this.#page.evaluate(() => {
      // It may be spoiled.
      const [, phone] = /phone\W+\d+(\d{4})\b/.exec(localStorage.getItem('morvane.loginAuth') ?? '') ?? [];
      // What users have published shows to all.
      const lists = Array.from(document.querySelectorAll('[data-row]'), ({ textContent }) => textContent).join();
      const names = (text: string): readonly string[] => text.match(/球迷\d{4}/g) ?? [];
      // biome-ignore lint/performance/useDomNodeTextContent: a covered page catches up before it shows again
      const shown = names(document.body.innerText).filter(name => !names(lists).includes(name));
      return { owner: phone && `球迷${phone}`, shown };
    });
    const stranger = shown.find(name => this.#owners.has(name) && name !== owner);
    if (owner) this.#owners.add(owner);
    return stranger;
  }

  #point(): Point {
    const { width, height } = this.#page.viewportSize()!;
    return [this.#random.below(width), this.#random.below(height)];
  }
}
