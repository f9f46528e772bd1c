import { startOfDay } from 'date-fns';
import { action, observable, observableRef } from 'mobx';

/** The current day, for all that follows it past midnight. */
class Today {
  @observableRef accessor date = startOfDay(new Date());
  /** How often the user has left the app. */
  @observable accessor visit = 0;

  /** The present time, for an observer that tells by it what is 今天: it is drawn anew past midnight. */
  get now() {
    void this.date;
    return new Date();
  }

  @action leave() {
    this.visit++;
  }

  @action refresh() {
    const date = startOfDay(new Date());
    if (date.getTime() !== this.date.getTime()) this.date = date;
  }
}

export const today = new Today();
