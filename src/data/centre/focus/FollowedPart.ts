import { action, computed, observableRef } from 'mobx';
import type { Followed } from '../../../account/follows/FollowedEntity';
import type { SportFollows } from '../../../account/follows/SportFollows';

/** The leagues or the teams that a user follows, in the order that they give them. */
export class FollowedPart {
  /** The ids as the user has moved them here; null if they haven't. */
  @observableRef private accessor order: readonly (number | null)[] | null = null;

  constructor(
    readonly title: string,
    readonly follows: SportFollows,
    readonly open: (id: number | null) => void,
  ) {}

  /** What has been followed or left meanwhile doesn't undo the order. */
  @computed get rows(): readonly Followed[] {
    const rows = this.follows.list.value ?? [];
    const { order } = this;
    return order ? rows.toSorted((a, b) => order.indexOf(a.id) - order.indexOf(b.id)) : rows;
  }

  get isMoved() {
    return this.order !== null;
  }

  @action sort = (rows: readonly Followed[]) => {
    this.order = rows.map(({ id }) => id);
  };

  /** Whether the server has taken the order over. */
  save = async () => {
    const { order } = this;
    const isSaved = await this.follows.sort(this.rows.map(({ id }) => id ?? 0));
    if (isSaved && order === this.order) this.#forget();
    return isSaved;
  };

  @action #forget() {
    this.order = null;
  }
}
