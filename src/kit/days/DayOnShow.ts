import { action, observableRef } from 'mobx';
import { today } from '../../core/today';

/**
 * Which of several days is on show: the one that the user has chosen, or else the newest. Midnight takes that from nobody who
 * reads it; who comes back to the app on another day finds the newest again.
 */
export class DayOnShow<T> {
  /** A day that nobody has chosen counts only for the visit in which it came. */
  @observableRef private accessor held: { day: T; visited: Date | null } | null = null;

  /** Null for whatever is the newest. */
  get day() {
    const { held } = this;
    return held && (held.visited === null || held.visited === today.visited) ? held.day : null;
  }

  @action open(newest: T) {
    if (this.day === null) this.held = { day: newest, visited: today.visited };
  }

  @action choose(day: T, isNewest: boolean) {
    this.held = { day, visited: isNewest ? today.visited : null };
  }
}
