import { startOfDay } from 'date-fns';
import { action, observableRef } from 'mobx';

/** Some seconds late: a clock that is a little ahead would else ask the server for a day that has not begun there. */
const currentDay = () => startOfDay(Date.now() - 10_000);

/** The current day, for all that follows it past midnight. */
class Today {
  @observableRef accessor date = currentDay();
  /** The day on which the user last came to the app. */
  @observableRef accessor visited = this.date;

  /** The present time, for an observer that tells by it what is 今天: it is drawn anew past midnight. */
  get now() {
    void this.date;
    return new Date();
  }

  @action comeBack() {
    this.refresh();
    this.visited = this.date;
  }

  @action refresh() {
    const date = currentDay();
    if (date.getTime() !== this.date.getTime()) this.date = date;
  }
}

export const today = new Today();
