import { computed, reaction } from 'mobx';
import { User } from '../../account/User';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { ChannelPlace } from '../../kit/channels/ChannelPlace';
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
  /** The user finds the first class on show, and stays at a place as long as there is a class. */
  readonly #place = new ChannelPlace<string>(
    () => this.#keys,
    () => Math.max(0, this.#keys.indexOf(firstClass)),
  );
  readonly liveRooms = new LiveRoomsController();
  readonly #feeds = new Map<string, NewsFeedController>();
  override onInit() {
    reaction(
      () => this.classes.value,
      () => this.#place.settle(),
      { signal: this.signal },
    );
  }

  override onReady() {
    // Everybody has it: its news need not wait for the classes.
    void this.feed(firstClass).news.look();
  }

  get #keys() {
    return (this.classes.value ?? []).map(({ id }) => id);
  }

  get index() {
    return this.#place.index;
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
    const index = this.#keys.indexOf(String(key));
    if (index >= 0) this.show(index);
  };

  show = (index: number) => this.#place.show(index);

  /** Shows a class that the user has chosen: at once, and where it stands after a change. */
  showClass(key: string | null, change: () => Promise<unknown>) {
    return this.#place.showChannel(key, change);
  }

  /** Refreshes the class on show. */
  doRefresh() {
    const key = this.current?.id;
    if (!key) return this.classes.reload();
    return (key === liveClass ? this.liveRooms : this.feed(key)).doRefresh();
  }
}
