import { action, computed, observableRef } from 'mobx';
import { Choice } from '../../../core/Choice';
import { formatedString } from '../../../core/DateFormatUtils';
import { Failure } from '../../../core/Failure';
import { Loaded } from '../../../core/Loaded';
import { scrollerOf } from '../../../kit/list/scroller';
import type { TeamProfile } from '../TeamProfile';
import type { TeamSport } from '../TeamSport';
import type { ScheduleFilter, TeamMonth, TeamSchedule, TeamYear } from './TeamSchedule';

/** A year that the user has chosen, which may be the same one again. */
interface ChosenYear {
  index: number;
}

/** The matches of a team in a year, and what they are limited to. */
export class TeamScheduleController {
  readonly years: Loaded<readonly TeamYear[]>;
  readonly matches: Loaded<{ schedule: TeamSchedule | null; chosen: ChosenYear | null }>;
  readonly #year = new Choice<ChosenYear | null>(null, () => this.matches.reload());
  @observableRef private accessor filter: ScheduleFilter | null = null;
  /** The present one as the page opens: a new year doesn't turn it under the eyes of who reads. */
  readonly #presentYear = formatedString(new Date(), 'yyyy');
  /** For which choice the list has been brought to its place. */
  #begun: ChosenYear | null | undefined;

  constructor(
    private readonly sport: TeamSport,
    id: number,
    private readonly profile: Loaded<TeamProfile>,
  ) {
    this.years = new Loaded(how => sport.getYears(id, how));
    this.matches = new Loaded(async how => {
      const chosen = this.#year.value;
      const schedule = await sport.getSchedule(id, this.years.value![this.yearIndex]!.year, how);
      return schedule instanceof Failure ? schedule : { schedule, chosen };
    });
  }

  /** Loads it ahead of its tab. */
  async look() {
    if ((await this.years.look()) && this.years.value?.length) await this.matches.look();
  }

  get yearIndex() {
    const years = this.years.value ?? [];
    const first = this.sport.beginsNow ? years.findIndex(({ year }) => year === this.#presentYear) : 0;
    return this.#year.value?.index ?? Math.max(0, first);
  }

  /** Whether the matches on show are still those of another year. */
  get isAhead() {
    return this.#year.isAhead;
  }

  chooseYear(index: number) {
    return this.#year.choose({ index });
  }

  get filters(): readonly ScheduleFilter[] {
    return this.matches.value?.schedule?.filters ?? [];
  }

  /** Another year keeps the filter if it has it. */
  get filterIndex() {
    return Math.max(
      0,
      this.filters.findIndex((filter, i) => i > 0 && filter.id === this.filter?.id),
    );
  }

  @action chooseFilter(index: number) {
    this.filter = index ? this.filters[index]! : null;
  }

  /** The months that are left by the filter. */
  @computed get months(): readonly TeamMonth[] {
    const { months = [] } = this.matches.value?.schedule ?? {};
    const { sport, profile } = this;
    const filter = this.filterIndex && this.filters[this.filterIndex];
    if (!filter) return months;
    return months.flatMap(({ month, matches }) => {
      const fitting = matches.filter(match => sport.fits(match, filter, profile.value));
      return fitting.length ? { month, matches: fitting } : [];
    });
  }

  /** Brings the months of a year that has just been chosen to the present one, or to the first. */
  begin(months: HTMLElement) {
    const { chosen } = this.matches.value!;
    // It was only renewed, or is back from another page.
    if (chosen === this.#begun) return;
    this.#begun = chosen;
    const present = formatedString(new Date(), 'yyyy-MM');
    const card = months.children[this.months.findIndex(({ month }) => month === present)] ?? months;
    const scroller = scrollerOf(months);
    scroller.scrollTop += card.getBoundingClientRect().top - scroller.getBoundingClientRect().top;
  }
}
