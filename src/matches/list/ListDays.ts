import { addDays, isSameDay } from 'date-fns';
import { action, computed, observableRef } from 'mobx';
import { today } from '../../core/today';

/** The seven days of a tab that has a list for each: today and those to come, or today and those past. */
export class ListDays {
  /** None stands for today, whatever day that is. */
  @observableRef private accessor day: Date | null = null;
  #isChosen = false;

  constructor(
    /** The earliest one, counted from today. */
    private readonly first: number,
    private readonly onChange: () => void,
  ) {}

  /** From the earliest to the latest. */
  @computed get dates() {
    return Array.from({ length: 7 }, (_, day) => addDays(today.date, this.first + day));
  }

  /** The place of the selected day. One that has left the dates gives way to today. */
  @computed get index() {
    const place = (day: Date) => this.dates.findIndex(date => isSameDay(date, day));
    const index = this.day ? place(this.day) : -1;
    return index < 0 ? place(today.date) : index;
  }

  get date() {
    return this.dates[this.index]!;
  }

  /** Midnight takes no list from under the eyes of who reads it. */
  @action open() {
    this.day ??= today.date;
  }

  /** Who comes back finds the day that they have chosen, or else today. */
  @action leave() {
    if (!this.#isChosen) this.day = null;
  }

  /** Takes a date and no place: what the user has chosen from may be older than midnight. */
  @action choose(date: Date) {
    if (isSameDay(date, this.date)) return;
    this.day = date;
    this.#isChosen = !isSameDay(date, today.date);
    this.onChange();
  }
}
