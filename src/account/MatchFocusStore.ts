import { action, observable, runInAction } from 'mobx';
import { Failure } from '../core/Failure';
import { rememberUser } from '../server/rememberUser';
import { UserApi } from './UserApi';

interface Wish {
  follow: boolean;
  /** Whether the server has followed it. */
  done: Promise<boolean>;
}

/** The matches of one sport that the user follows. A view that asks for one match is drawn again only for that one. */
export class MatchFocusStore {
  /** As the server has them. */
  readonly #followed = observable.map<number, true>();
  /** What the user has chosen since, until the server has answered. */
  readonly #choices = observable.map<number, Wish>({}, { deep: false });
  /** How many choices the server has followed. */
  #changes = 0;

  constructor(readonly type: number) {}

  get ids() {
    return [...this.#followed.keys()];
  }

  isFocus(id: number | null) {
    return id !== null && (this.#choices.get(id)?.follow ?? this.#followed.has(id));
  }

  /** Whether the match is followed now. It shows as followed at once, and no more if the server refuses. */
  focus(id: number | null) {
    return this.#choose(id, true);
  }

  /** The same with a match to follow no more. */
  unFocus(id: number | null) {
    return this.#choose(id, false);
  }

  /** Takes over the server's list. Without one, everything stays. */
  async refreshFocusList(): Promise<void> {
    const changes = this.#changes;
    const isSameUser = rememberUser();
    const answer = await UserApi.getMatchFocusList(this);
    if (answer instanceof Failure || !isSameUser()) return;
    // The list may have been written before the latest change.
    if (changes !== this.#changes) return this.refreshFocusList();
    const { list } = answer;
    if (list) runInAction(() => this.#followed.replace(list.map(id => [id, true])));
  }

  @action clear() {
    this.#followed.clear();
    this.#choices.clear();
  }

  async #choose(id: number | null, follow: boolean) {
    if (id === null) return false;
    const earlier = this.#choices.get(id)?.done;
    if (this.isFocus(id) === follow) return earlier ?? true;
    const isSameUser = rememberUser();
    const send = async () => {
      // Two quick taps must reach the server in their order.
      await earlier;
      return isSameUser() && (await UserApi.makeMatchFocusUpdate([id], follow, this)) === true;
    };
    const choice = { follow, done: send() };
    runInAction(() => this.#choices.set(id, choice));
    const done = await choice.done;
    if (isSameUser()) this.#settle(id, choice, done);
    return done;
  }

  /** A later choice for the same match stays until its own answer. */
  @action #settle(id: number, choice: Wish, done: boolean) {
    if (this.#choices.get(id) === choice) this.#choices.delete(id);
    if (!done) return;
    this.#changes++;
    if (choice.follow) this.#followed.set(id, true);
    else this.#followed.delete(id);
  }
}
