import { action, computed, observable, observableRef, runInAction } from 'mobx';
import { Failure } from './Failure';
import { log } from './log';

/** How a question comes about; the calls to the server take it as it is. */
export interface How {
  /** Nobody has asked for it: it shows neither a toast nor an overlay. */
  quiet?: boolean;
}

/** Set at the start: tells who is logged in. */
export const loads = { user: (): unknown => null };

export interface LoadOptions {
  /** Whether it belongs to the user: nobody sees what was loaded for somebody else. */
  personal?: boolean;
  /** It is due again whenever this changes: who is logged in, if nothing else is said. */
  follows?: () => unknown;
}

/**
 * What comes from the server and can be loaded again. Only the newest question counts. A failure changes nothing of what
 * is shown, and neither does an answer for somebody who has left.
 */
export abstract class Load {
  @observable private accessor failed = false;
  /** Since when it is held; 0 for not at all. */
  @observable private accessor loadedAt = 0;
  /** For whom it was asked last, or whatever else it follows. */
  @observableRef private accessor askedFor: unknown = nobody;
  readonly #personal: boolean;
  readonly #follows: () => unknown;
  #run: Promise<boolean> | null = null;

  constructor({ personal = false, follows = () => loads.user() }: LoadOptions = {}) {
    this.#personal = personal;
    this.#follows = follows;
  }

  /** Whether there is something to show; before that, whether the first load runs or has failed. */
  @computed get phase(): 'loading' | 'failed' | 'ready' {
    if (this.isForeign) return 'loading';
    return this.loadedAt ? 'ready' : this.failed ? 'failed' : 'loading';
  }

  /** Whether it still has to be asked, for the user who is logged in. */
  @computed get isDue() {
    return this.askedFor !== this.#follows();
  }

  protected get isForeign() {
    return this.#personal && this.isDue;
  }

  /** Loads it anew, as the user wishes. Whether that succeeded. */
  reload = () => this.load({});

  /** Brings it up to date unseen, unless it is being loaded. */
  renew = () => this.running ?? this.load({ quiet: true });

  /** Loads it unless it is there. Whether it is, in the end. */
  look = () => (this.phase === 'ready' && !this.isDue ? Promise.resolve(true) : this.renew());

  /** Forgets what is held, for a question that has changed, and loads it. */
  @action restart() {
    this.loadedAt = 0;
    this.failed = false;
    return this.reload();
  }

  protected abstract load(how: How): Promise<boolean>;

  protected get running() {
    return this.#run;
  }

  /** Puts a question in the place of the one under way, and takes its answer unless another does so meanwhile. */
  protected ask<T>(question: () => Promise<T | Failure>, take: (answer: T) => void) {
    const askedFor = this.#follows();
    runInAction(() => (this.askedFor = askedFor));
    const run: Promise<boolean> = answer(question).then(answer => {
      // Whoever waits for this one wants to know how the newest ends.
      if (this.#run !== run) return this.#run ?? !this.failed;
      this.#run = null;
      if (askedFor !== this.#follows()) return this.renew();
      runInAction(() => {
        this.failed = answer instanceof Failure;
        if (answer instanceof Failure) return;
        this.loadedAt = Date.now();
        take(answer);
      });
      return !this.failed;
    });
    this.#run = run;
    return run;
  }

  /** How many milliseconds ago it was loaded. */
  get age() {
    return Date.now() - this.loadedAt;
  }
}

const nobody = Symbol('nobody');

async function answer<T>(question: () => Promise<T | Failure>) {
  try {
    return await question();
  } catch (error) {
    log('load', error);
    return new Failure();
  }
}
