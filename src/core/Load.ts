import { action, compareShallow, computed, observable, observableRef, runInAction } from 'mobx';
import { Failure } from './Failure';
import { log } from './log';

/** How a question comes about; the calls to the server take it as it is. */
export interface How {
  /** Nobody has asked for it: it shows neither a toast nor an overlay. */
  quiet: boolean;
}

/** Set at the start: tells who is logged in. */
export const loads = { user: (): unknown => null };

/** How often the user has bought, spent or followed something. */
const changes = observable.box(0);

/** How often the reply got lost that would have told so. */
const doubts = observable.box(0);

/** The user has bought, spent or followed something: all that is personal is out of date, also what is on its way. */
export const invalidate = () => runInAction(() => changes.set(changes.get() + 1));

/** The same when nobody knows: then all that may tell of the user has to be asked for again, even what is steady. */
export const invalidateAll = () => runInAction(() => doubts.set(doubts.get() + 1));

interface Options {
  /**
   * Whether it belongs to the user: nobody else ever sees it, and it is due again whenever they `invalidate` it. What is
   * 'partly' theirs, such as plans with the prices after their coupons, is due as often, but stays until the answer comes.
   * For the next user only what a guest has left stays: it tells of nobody.
   */
  personal?: boolean | 'partly';
  /** Whether it stays as it is whatever the user changes: for a list whose rows keep their place when they are unfollowed. */
  steady?: boolean;
  /** Whether it is the same for all users. Anything else is due again for the next one, though it may stay until then. */
  forAll?: boolean;
  /** The choice that it belongs to, such as a season: nothing of another one ever shows. */
  belongsTo?: () => unknown;
}

/** What is the same for all users can't belong to one of them. */
export type LoadOptions = Options & ({ forAll?: false } | { personal?: false });

/** For whom and for which choice something is asked, and after how many changes. */
type Subject = readonly [user: unknown, choice: unknown, changes: number];

/**
 * What comes from the server and can be loaded again. Only the newest question counts. A failure changes nothing of what
 * is shown, and neither does an answer that was asked for before a change, or for somebody who has left.
 */
export abstract class Load {
  /** What the answer that is held was asked about; null for none. */
  @observableRef private accessor heldFor: Subject | null = null;
  /** The same of the newest question, if it has failed. */
  @observableRef private accessor failedFor: Subject | null = null;
  /** Why it failed, if it did. */
  @observableRef accessor failure: Failure | null = null;
  #askedAt = 0;
  readonly #personal: boolean | 'partly';
  readonly #steady: boolean;
  readonly #forAll: boolean;
  readonly #belongsTo: (() => unknown) | undefined;
  /** How often it has been outdated. */
  @observable private accessor outdated = 0;
  #run: { subject: Subject; end: Promise<boolean>; overtake: () => void } | null = null;

  constructor({ personal = false, steady = false, forAll = false, belongsTo }: LoadOptions = {}) {
    this.#personal = personal;
    this.#steady = steady;
    this.#forAll = forAll;
    this.#belongsTo = belongsTo;
  }

  /** What it has to be asked about now. Another one each time: compare what it holds. */
  get subject(): Subject {
    const changed = this.#personal && !this.#steady ? changes.get() : 0;
    const [user, doubted] = this.#forAll ? [null, 0] : [loads.user(), doubts.get()];
    return [user, this.#belongsTo?.(), changed + doubted + this.outdated];
  }

  /** Whether there is something to show; before that, whether the first load runs or has failed. */
  @computed get phase(): 'loading' | 'failed' | 'ready' {
    return this.#mayShow(this.heldFor) ? 'ready' : this.#mayShow(this.failedFor) ? 'failed' : 'loading';
  }

  /** Whether there is nothing yet, or what is held is out of date. */
  @computed get isDue() {
    return !compareShallow(this.heldFor, this.subject);
  }

  /** Whether what is held was told to the present user. What was told to somebody else doesn't say whom they follow. */
  @computed get isTheirs() {
    return this.heldFor?.[0] === this.subject[0];
  }

  #mayShow(subject: Subject | null) {
    const [user, choice] = this.subject;
    if (!subject || subject[1] !== choice) return false;
    const isTheirs = subject[0] === user;
    return !this.#personal || isTheirs || (this.#personal === 'partly' && subject[0] == null);
  }

  /** Loads it anew, whatever is under way: as the user wishes, if nothing else is said. Tells whether it has come. */
  reload = (how: How = { quiet: false }) => {
    // Who tries again sees at once that it is on its way.
    if (!how.quiet && this.phase === 'failed') runInAction(() => (this.failedFor = null));
    return this.load(how);
  };

  /** Brings it up to date unseen, unless that is under way. */
  renew = () => {
    const run = this.#run;
    return run && compareShallow(run.subject, this.subject) ? run.end : this.load({ quiet: true });
  };

  /** Loads it unless it is there and up to date, and tells whether it is in the end. */
  look = () => (this.isDue ? this.renew() : Promise.resolve(true));

  /** What is held may be old: it comes anew as soon as it shows, and stays until then. */
  @action outdate() {
    this.outdated++;
  }

  /** Forgets what is held, for a question that has changed, and loads it. */
  @action restart() {
    this.heldFor = null;
    this.failedFor = null;
    return this.reload();
  }

  protected abstract load(how: How): Promise<boolean>;

  /** How the question that is under way will end; null for none. */
  protected get running() {
    return this.#run?.end ?? null;
  }

  /** Puts a question in the place of the one under way, and takes its answer unless another does so meanwhile. */
  protected ask<T>(question: () => Promise<T | Failure>, take: (answer: T) => void) {
    const { subject } = this;
    const askedAt = Date.now();
    this.#forgetOthers();
    // The answer to the same question, asked before, may never come: nobody need wait for it.
    if (this.#run && compareShallow(this.#run.subject, subject)) this.#run.overtake();
    let overtake = () => {};
    const overtaken = new Promise<Failure>(resolve => {
      overtake = () => resolve(new Failure());
    });
    const end: Promise<boolean> = Promise.race([answer(question), overtaken]).then(answer => {
      // Whoever waits for this one wants to know how the newest ends.
      if (this.running !== end) return this.running ?? (this.phase === 'ready' && !this.failedFor);
      this.#run = null;
      // For somebody else only a view asks: a guest might be led to the login for what is not even on screen.
      if (!compareShallow(subject, this.subject)) return this.#mayShow(subject) && this.look();
      this.#settle(subject, askedAt, answer, take);
      return !this.failedFor;
    });
    this.#run = { subject, end, overtake };
    return end;
  }

  /** What somebody else has left must not be there again for them, either: it would be old. */
  @action #forgetOthers() {
    if (!this.#mayShow(this.heldFor)) this.heldFor = null;
    if (!this.#mayShow(this.failedFor)) this.failedFor = null;
  }

  @action #settle<T>(subject: Subject, askedAt: number, answer: T | Failure, take: (answer: T) => void) {
    this.failure = answer instanceof Failure ? answer : null;
    this.failedFor = this.failure && subject;
    if (answer instanceof Failure) return;
    this.heldFor = subject;
    this.#askedAt = askedAt;
    take(answer);
  }

  /** How many milliseconds ago it was asked for. What seems to come from the future, as the clock was set back, is old, too. */
  get age() {
    return Math.abs(Date.now() - this.#askedAt);
  }
}

async function answer<T>(question: () => Promise<T | Failure>) {
  try {
    return await question();
  } catch (error) {
    log('load', error);
    return new Failure();
  }
}
