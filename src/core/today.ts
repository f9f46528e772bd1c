import { startOfDay } from 'date-fns';
import { action, observableRef } from 'mobx';

/** The current day, for lists and views that follow it past midnight. */
class Today {
  @observableRef accessor date = startOfDay(new Date());

  @action refresh() {
    const date = startOfDay(new Date());
    if (date.getTime() !== this.date.getTime()) this.date = date;
  }
}

export const today = new Today();
