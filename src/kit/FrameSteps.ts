import { action, observable } from 'mobx';
import { Controller } from '../core/Container';
import type { Page } from '../core/Page';
import { pages } from '../core/pages';

const interval = 200;

/** How many steps a web page may take in a row, and how long each of them counts, in intervals. */
const most = 20;
const rest = 5;

/**
 * Follows the steps that the frame of a page takes in the history, also below other pages: the back key leaves the page and
 * not the step. They come without an event.
 */
export class FrameSteps extends Controller {
  /** Whether the frame takes one step after the other: then the key would meet nothing else, and never leave the page. */
  @observable accessor isRestless = false;
  /** Set by the view. */
  frame: HTMLIFrameElement | null = null;
  #unrest = 0;
  #known = lengths();

  constructor(
    private readonly page: Page,
    /** Whether the key goes back through them while the page is on top. */
    private readonly walksBack: boolean,
  ) {
    super();
  }

  override onInit() {
    const note = () => void (this.#known = lengths());
    // The steps of the app itself have one.
    navigation.addEventListener('currententrychange', note, { signal: this.signal });
    const timer = setInterval(() => this.look(1), interval);
    this.signal.addEventListener('abort', () => clearInterval(timer));
  }

  /** Notes the steps that the frame has just taken: what the app opens next would hide them. So many intervals have passed. */
  @action look(passed = 0) {
    const steps = this.#count();
    // One for each press that leaves a page, from the one on top down to this: none of them then meets the step.
    const presses = pages.openPages.length - pages.openPages.indexOf(this.page);
    if (steps && !(this.walksBack && presses === 1)) this.page.historyEntries += presses;
    this.#unrest = Math.max(0, this.#unrest + steps * rest - passed);
    if (this.#unrest <= most * (rest - 1)) return;
    this.isRestless = true;
    // A covered view isn't drawn anew.
    this.frame?.remove();
  }

  /** A full history grows no longer, but loses entries of the app at its other end. */
  #count() {
    const [all, own] = this.#known;
    this.#known = lengths();
    const [allNow, ownNow] = this.#known;
    return all === allNow && own === ownNow ? 0 : Math.max(1, allNow - all);
  }
}

/** Of the history, and of the entries in it that belong to the app. */
const lengths = () => [history.length, navigation.entries().length] as const;
