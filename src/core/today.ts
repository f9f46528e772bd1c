import { startOfDay } from 'date-fns';
import { action, observableRef } from 'mobx';

/** The current day, for all that follows it past midnight. */
class Today {
  @observableRef accessor date = startOfDay(new Date());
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
    const date = startOfDay(new Date());
    if (date.getTime() !== this.date.getTime()) this.date = date;
  }
}

export const today = new Today();
