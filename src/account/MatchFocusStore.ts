import { Failure } from '../core/Failure';
import { Loaded } from '../core/Loaded';
import { userId } from '../server/LocalStore';
import { type Outcome, Toggles } from './Toggles';
import { UserApi } from './UserApi';

/** The matches of one sport that the user follows. A view that asks for one match is drawn again only for that one. */
export class MatchFocusStore {
  readonly #toggles: Toggles<number>;

  /** As the server lists them. Whatever shows stars looks at it: nobody sees that some are missing. */
  readonly list = new Loaded(
    async how => {
      const question = async () => {
        const answer = await UserApi.getMatchFocusList(this.type, how);
        return answer instanceof Failure ? answer : (answer?.list ?? []);
      };
      return userId() ? this.#toggles.ask(question, id => id) : [];
    },
    { personal: true, steady: true },
  );

  constructor(readonly type: number) {
    this.#toggles = new Toggles({
      refresh: this.list.look,
      // The star of a football match turns with the tap, that of basketball when the server has followed.
      atOnce: type === 1,
    });
  }

  get ids() {
    return this.#toggles.ids;
  }

  isFocus(id: number | null) {
    return id !== null && this.#toggles.isOn(id);
  }

  /** Whether the star of a match has still to turn. */
  isBusy(id: number | null) {
    return id !== null && this.type !== 1 && this.#toggles.isChanging(id);
  }

  /** Whether the match is followed now. */
  focus = async (id: number | null) => (await this.choose(id, true)) === true;

  /** The same with a match to follow no more. */
  unFocus = async (id: number | null) => (await this.choose(id, false)) === true;

  /** Follows a match or ends that, and tells how it went. */
  async choose(id: number | null, follow: boolean): Promise<Outcome> {
    if (id === null) return false;
    if (!this.#toggles.isChanging(id) && this.isFocus(id) === follow) return true;
    return this.#toggles.choose(id, follow, () => UserApi.makeMatchFocusUpdate([id], follow, this));
  }
}
