import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { PagedList } from '../../core/PagedList';
import { onEvent } from '../../platform/analytics';
import { PersonFocus } from '../PersonFocus';
import { followsPerPage, UserApi } from '../UserApi';
import type { FocusUserEntity } from './FocusUserEntity';

/** Everybody in the list was followed when it came. */
const isGone = (person: FocusUserEntity) => !PersonFocus.isFocus(person, 1);

/** Whom the user follows. Those whom they follow no more keep their rows until the list comes anew. */
export class MyFocusController extends Controller {
  readonly people: PagedList<FocusUserEntity> = new PagedList((page, how) => this.#fetch(page, how), {
    personal: true,
    steady: true,
  });

  /** How many follows there were when the page was last on screen. */
  #follows = PersonFocus.followCount;
  #isOld = false;

  override onInit() {
    this.report(0);
  }

  report = (tab: number) => onEvent('wdpd_gz', { wdpd_gz: tab });

  /** Runs while the page is on screen: whom the user has followed on another one comes in as it returns. */
  visit = () => {
    this.#isOld ||= this.#follows !== PersonFocus.followCount;
    if (this.#isOld) void this.people.reload({ quiet: true }).then(done => (this.#isOld = !done));
    return () => void (this.#follows = PersonFocus.followCount);
  };

  /** The server's pages have moved up by those who are gone: what has moved out of a page comes along with it. */
  async #fetch(page: number, how: How) {
    const moved = Math.ceil(this.people.rows.filter(isGone).length / followsPerPage);
    const first = Math.max(1, page - moved);
    const calls = Array.from({ length: page - first + 1 }, (_, i) => UserApi.myFocusUser(first + i, how));
    const pages = await Promise.all(calls);
    const last = pages.find(page => page instanceof Failure) ?? pages.at(-1)!;
    if (last instanceof Failure) return last;
    return { ...last, rows: pages.flatMap(page => (page as typeof last).rows) };
  }
}
