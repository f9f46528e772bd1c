import { action, observableRef } from 'mobx';
import { today } from '../../core/today';

/**
 * Which of several days is on show: the one that the user has chosen, or else the newest. Midnight takes that from nobody who
 * reads it; who comes back to the app finds the newest again.
 */
export class DayOnShow<T> {
  /** A day that nobody has chosen counts until the user leaves the app. */
  @observableRef private accessor held: { day: T; visit: number | null } | null = null;

  /** Null for whatever is the newest. */
  get day() {
    const { held } = this;
    return held && (held.visit === null || held.visit === today.visit) ? held.day : null;
  }

  @action open(newest: T) {
    if (this.day === null) this.held = { day: newest, visit: today.visit };
  }

  @action choose(day: T, isNewest: boolean) {
    this.held = { day, visit: isNewest ? today.visit : null };
  }
}
