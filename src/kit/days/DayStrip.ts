import { formatedString, isInToday, readTimeOrNull } from '../../core/DateFormatUtils';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { DayOnShow } from './DayOnShow';
import type { DayTabEntity } from './DayTabEntity';

/** A day of a strip, and what the server tells about it. */
export class Day<T> {
  constructor(
    readonly date: Date,
    readonly load: Loaded<T>,
  ) {}
}

/** What the server tells when the strip opens. */
interface Start<T, D> {
  /** What it says about the day that shows first. */
  first: T;
  tabs: readonly DayTabEntity[];
  days: readonly D[];
  /** The place of that day. */
  index: number;
}

interface Answer {
  readonly dayList: readonly DayTabEntity[] | null;
}

/** Days of which each is a load of its own. The first answer names them, and tells about the one that shows first. */
export class DayStrip<T extends Answer, D extends Day<T> = Day<T>> {
  readonly opening: Loaded<Start<T, D>>;
  readonly #shown = new DayOnShow<number>();

  constructor(
    /** Asks about a day such as "2026-03-05"; with the empty text, about the one that shows first. */
    private readonly ask: (day: string, how: How) => Promise<T | Failure>,
    private readonly Day: new (date: Date, load: Loaded<T>) => D,
    /** Whether a day shows first; if none does, it is today. */
    private readonly isFirst: (tab: DayTabEntity) => boolean = ({ selected }) => selected === true,
  ) {
    this.opening = new Loaded(this.#start, { forAll: true });
  }

  get days() {
    return this.opening.value?.days ?? [];
  }

  get index() {
    const index = this.days.findIndex(({ date }) => date.getTime() === this.#shown.day);
    return index < 0 ? this.#first : index;
  }

  get #first() {
    return this.opening.value?.index ?? 0;
  }

  show = (index: number) => {
    const day = this.days[index];
    if (day) this.#shown.choose(day.date.getTime(), index === this.#first);
  };

  #start = async (how: How): Promise<Start<T, D> | Failure> => {
    const first = await this.ask('', how);
    if (first instanceof Failure) return first;
    const named = (first.dayList ?? []).flatMap(tab => {
      const date = readTimeOrNull(tab.day);
      return date ? { tab, date } : [];
    });
    const chosen = named.findLastIndex(({ tab }) => this.isFirst(tab));
    const index = Math.max(0, chosen < 0 ? named.findIndex(({ date }) => isInToday(date)) : chosen);
    const days = named.map(({ date }, i) => this.#find(date) ?? this.#create(date, i === index ? first : null));
    if (days[index]) this.#shown.open(days[index].date.getTime());
    return { first, tabs: named.map(({ tab }) => tab), days, index };
  };

  /** Past midnight there is another strip, but what is known of a day stays. */
  #find(date: Date) {
    return this.days.find(day => day.date.getTime() === date.getTime());
  }

  #create(date: Date, known: T | null) {
    const fetch = async (how: How) => {
      const answer = known ?? (await this.ask(formatedString(date, 'yyyy-MM-dd'), how));
      known = null;
      return answer;
    };
    return new this.Day(date, new Loaded(fetch, { personal: true }));
  }
}
