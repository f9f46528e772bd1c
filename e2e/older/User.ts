import { setTimeout as wait } from 'node:timers/promises';
import sharp from 'sharp';
import { find, type Place } from './find.ts';
import { type Screen, size } from './Screen.ts';

const time = '2026-03-05T20:30:00';

/** How many there have been in this world. */
let users = 0;

/** A text is meant as a whole. */
const patternOf = (name: string | RegExp) =>
  typeof name === 'string' ? `^${name.replace(/[.*+?^$()[\]{}|\\]/g, '\\$&')}$` : name.source;

/** Asks until there is an answer, for long enough also on a busy machine. */
async function until<Answer>(what: string, ask: () => Promise<Answer | null | false>) {
  const end = Date.now() + 30_000;
  let cause: unknown;
  while (Date.now() < end) {
    // A page that just starts anew can't tell.
    const answer = await ask().catch(error => void (cause = error));
    if (answer) return answer;
    await wait(100);
  }
  throw new Error(what, { cause });
}

/** Whether this part of a picture shows more than one colour. */
async function isDrawn(picture: Buffer, { left, top, width, height }: Place) {
  const [x, y] = [Math.max(0, Math.ceil(left)), Math.max(0, Math.ceil(top))];
  const part = {
    left: x,
    top: y,
    width: Math.min(Math.floor(left + width), size.width) - x,
    height: Math.min(Math.floor(top + height), size.height) - y,
  };
  // It would else count the whole picture.
  const cut = await sharp(picture).extract(part).toBuffer();
  const { channels } = await sharp(cut).stats();
  return channels.some(({ stdev }) => stdev > 5);
}

/** Somebody with a phone, who knows only what they see. */
export class User {
  constructor(
    private readonly screen: Screen,
    private readonly address: string,
    private readonly lost: Set<RegExp>,
  ) {}

  /** Begins an evening with matches in play. */
  async begin() {
    await this.ask('begin', {});
    await this.ask('offer', ['matchesFirst']);
    await this.ask('clock', { time });
  }

  /** Tells the back end what only tests can: see `backend/plugin.ts`. */
  async ask(command: string, wishes: unknown) {
    const answer = await fetch(`${this.address}test/${command}`, { method: 'POST', body: JSON.stringify(wishes) });
    if (!answer.ok) throw new Error(`${command}: ${answer.status} ${await answer.text()}`);
    return answer.json();
  }

  /** Loses the next reply to an address like each of these. */
  lose(...addresses: RegExp[]) {
    for (const like of addresses) this.lost.add(like);
  }

  /** Opens the app from its icon, or a page of it by its name. Who isn't new has agreed to the terms and logged in. */
  async open({ page = '', args = null as unknown, isNew = false } = {}) {
    const kept: Record<string, string> = {};
    if (!isNew) {
      const login = await this.ask('logIn', { phone: `139${String(++users).padStart(6, '0')}00` });
      kept['morvane.agreePrivacy'] = 'true';
      kept['morvane.loginAuth'] = JSON.stringify(JSON.stringify(login));
    }
    const { searchParams, href } = new URL(this.address);
    searchParams.set('phone', JSON.stringify({ kept, ahead: Date.parse(time) - Date.now() }));
    if (page) searchParams.set('notification', JSON.stringify({ path: page, arguments: args && String(args) }));
    await this.screen.open(`${href}?${searchParams}`);
  }

  /** Waits until all of these show. */
  async sees(...names: (string | RegExp)[]) {
    for (const name of names) await this.#look(name);
  }

  seesNot(name: string | RegExp) {
    return until(`${name} still shows`, async () => !(await this.screen.run(find, patternOf(name))));
  }

  /** Waits until the web page inside the app shows this. */
  async readsInWebPage(name: string | RegExp) {
    await this.sees('网页');
    await until(`${name} doesn't show in the web page`, () => this.screen.run(find, patternOf(name), true));
  }

  /** Waits until the video on screen moves, and shows something. On a busy machine WebKitGTK may soon get stuck by itself. */
  async watches() {
    const moves = () => (document.querySelector('video')?.currentTime ?? 0) > 0;
    await until("The video doesn't play", () => this.screen.run(moves, null));
    await this.sees(/^(显示|隐藏)控制栏$/);
  }

  async tap(name: string | RegExp) {
    await this.screen.tap(...(await this.#aim(name)));
  }

  /** Scrolls what this lies in: by so many pixels towards its end, or back. */
  async scroll(name: string | RegExp, distance: number) {
    await this.screen.scroll(...(await this.#aim(name)), distance);
  }

  /** Presses the back key. */
  goBack() {
    return this.screen.run(() => history.back(), null);
  }

  /** The middle of something, as soon as it has stood still for as long as it takes to read it: a popup takes no tap before. */
  async #aim(name: string | RegExp): Promise<[x: number, y: number]> {
    for (let before = ''; ; await wait(620)) {
      const { left, top, width, height } = await this.#look(name);
      const middle: [number, number] = [left + width / 2, top + height / 2];
      if (before === String(middle)) return middle;
      before = String(middle);
    }
  }

  #look(name: string | RegExp) {
    return until(`${name} doesn't show`, async () => {
      const place = await this.screen.run(find, patternOf(name));
      return place && (await isDrawn(await this.screen.picture(), place)) && place;
    });
  }
}
