import { action, computed, observable, reaction } from 'mobx';
import { User } from '../../account/User';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { whileHere } from '../../kit/channels/whileHere';
import { NewsApi } from '../NewsApi';
import { LiveRoomsController } from './LiveRoomsController';
import { NewsFeedController } from './NewsFeedController';

declare module '../../core/Container' {
  interface Registry {
    HomeNewsController: HomeNewsController;
  }
}

/** The class that lists live rooms in place of news. */
export const liveClass = 'app_live';

const firstClass = 'toutiao';

/** The tab 首页: the user's news classes, and which of them is on show. */
export class HomeNewsController extends Controller {
  /** Guests have all of them. */
  readonly classes = new Loaded(how => NewsApi.getNewsClasses2(!User.isLogin, how));
  @observable accessor index = 0;
  readonly liveRooms = new LiveRoomsController();
  readonly #feeds = new Map<string, NewsFeedController>();
  /** A class to be shown as soon as it has a tab. */
  #wanted: string | null = null;

  override onInit() {
    reaction(
      () => this.classes.value,
      (_, before) => this.#settle(!before),
      { signal: this.signal },
    );
  }

  override onReady() {
    // Everybody has it: its news need not wait for the classes.
    void this.feed(firstClass).news.look();
  }

  @computed get current() {
    return this.classes.value?.[this.index];
  }

  /** The feed of a class, which keeps its news and its place as long as the tab. */
  feed(key: string) {
    const feed = this.#feeds.get(key) ?? new NewsFeedController(key);
    this.#feeds.set(key, feed);
    return feed;
  }

  /** Shows a class by its key; an unknown one changes nothing. */
  toIndex = (key: unknown) => {
    const index = this.classes.value?.findIndex(({ id }) => id === key) ?? -1;
    if (index >= 0) this.show(index);
  };

  @action show = (index: number) => {
    this.index = index;
    this.#wanted = null;
  };

  /** Shows a class that the user has chosen: at once, and where it stands after a change, unless they have gone on by then. */
  async showClass(key: string | null, change: () => Promise<unknown>) {
    this.toIndex(key);
    this.#wanted = key;
    await whileHere(change, () => {
      if (this.current?.id !== key) this.#wanted = null;
    });
    // By then they may have chosen another, which is still to come.
    if (this.#wanted === key) this.#wanted = null;
  }

  /** Refreshes the class on show. */
  doRefresh() {
    const key = this.current?.id;
    if (!key) return this.classes.reload();
    return (key === liveClass ? this.liveRooms : this.feed(key)).doRefresh();
  }

  /** The user finds the first class on show, and stays at a place as long as there is a class. */
  #settle(isFirst: boolean) {
    const classes = this.classes.value ?? [];
    const placeOf = (key: string) => classes.findIndex(({ id }) => id === key);
    const wanted = this.#wanted === null ? -1 : placeOf(this.#wanted);
    if (wanted >= 0) this.#setIndex(wanted);
    else if (isFirst || this.index >= classes.length) this.#setIndex(Math.max(0, placeOf(firstClass)));
  }

  @action #setIndex(index: number) {
    this.index = index;
  }
}
