import { Failure } from '../../core/Failure';
import { rowsOf } from '../../core/readRows';
import { listOf, record, text } from '../../core/record';
import { stored } from '../../platform/stored';
import { userId } from '../../server/LocalStore';
import { rememberUser } from '../../server/rememberUser';
import type { PointsRecordEntity } from '../history/PointsRecordEntity';
import { PointsApi } from '../PointsApi';

/** An exchange whose reply has not come. */
class OpenExchange extends record({
  /** Whose it is. */
  id: text,
  /** The newest records of their points before it. */
  known: listOf(text),
}) {}

/** The device remembers them: the app may end before a reply comes. */
const device = stored({ openExchanges: rowsOf(OpenExchange) });

/** The last exchange of the user, as long as nobody knows how it has ended. */
export class LastExchange {
  readonly #isSameUser = rememberUser();
  readonly #user = userId();

  get #known() {
    return device.openExchanges?.find(({ id }) => id === this.#user)?.known;
  }

  get isOpen() {
    return !!this.#known;
  }

  begin(newest: readonly PointsRecordEntity[]) {
    this.end();
    const begun = new OpenExchange({ id: this.#user, known: newest.map(({ id }) => id) });
    device.openExchanges = [...(device.openExchanges ?? []), begun];
  }

  end() {
    device.openExchanges = (device.openExchanges ?? []).filter(({ id }) => id !== this.#user);
  }

  /** Whether points have been spent since. The balance wouldn't tell: it also changes when some are earned. */
  async hasCome() {
    const known = this.#known ?? [];
    for (let page = 1; ; page++) {
      const answer = await PointsApi.getPointsHistory(page, { quiet: true });
      if (answer instanceof Failure || !this.#isSameUser()) return new Failure();
      const isKnown = ({ id }: PointsRecordEntity) => known.includes(id);
      if (answer.rows.some(row => row.sign !== 1 && !isKnown(row))) return true;
      if (answer.rows.some(isKnown) || !answer.more) return false;
    }
  }
}
