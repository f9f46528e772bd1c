import { action, observable } from 'mobx';
import { Failure } from '../../../core/Failure';
import type { LoadOptions } from '../../../core/Load';
import { Loaded } from '../../../core/Loaded';
import { RefreshHandle } from '../../../kit/list/RefreshHandle';
import { slideTo } from '../../../kit/list/slideTo';
import type { LeagueSeason } from '../LeagueApi';
import type { LeagueSport } from '../LeagueSport';
import { ScheduleLayout } from './ScheduleLayout';

const nowhere = { round: 0, scrollTop: -2 };

/** The matches of a season, and the round at which their list stands. */
export class ScheduleController {
  readonly layout: Loaded<ScheduleLayout>;
  readonly handle = new RefreshHandle(() => this.layout.reload(), true);
  /** The round at the top of the list. */
  @observable accessor index = 0;
  #scrollTop = 0;
  /** Where the list was sent last. A round without matches has nothing to stand there: the next one does. */
  #aim = nowhere;
  #slide: AbortController | undefined;
  /** The season for which the list has been opened. */
  #opened: string | null = null;

  constructor(
    private readonly sport: LeagueSport,
    private readonly season: () => LeagueSeason,
    options: LoadOptions,
  ) {
    this.layout = new Loaded(async how => {
      const rounds = await sport.getSchedule(season(), how);
      if (rounds instanceof Failure) return rounds;
      const layout = new ScheduleLayout(rounds, sport.headingHeight);
      for (const [id, height] of layout.headings) this.handle.heights.set(id, height);
      return layout;
    }, options);
  }

  /** Brings a list that has just been drawn to the current round, or back to where it stood. */
  open(list: HTMLElement) {
    const { season } = this.season();
    const isOther = this.#opened !== season;
    const isNew = this.#opened === null || (isOther && this.sport.findsRound);
    this.#opened = season;
    if (!isNew) {
      if (isOther) this.#aim = nowhere;
      list.scrollTop = this.#scrollTop;
      this.scrolled(list.scrollTop);
      return;
    }
    const { rounds } = this.layout.value!;
    const marked = rounds.findLastIndex(({ isCurrent }) => isCurrent === 1);
    const current = marked < 0 && this.sport.unmarkedRound === 'last' ? rounds.length - 1 : Math.max(0, marked);
    this.#send(list, current, this.layout.value!.openingAt(current));
  }

  /** Brings the first match of a round to the top: at once, or sliding over what lies between. */
  show(list: HTMLElement, round: number, slides = false) {
    this.#send(list, round, this.layout.value!.firstMatchOf(round), slides);
  }

  #send(list: HTMLElement, round: number, top: number, slides = false) {
    const scrollTop = Math.min(top, list.scrollHeight - list.clientHeight);
    this.#aim = { round, scrollTop };
    this.#slide?.abort();
    if (slides) this.#slide = slideTo(list, () => scrollTop);
    else list.scrollTop = scrollTop;
    // A list that stands there already tells of no scroll.
    this.scrolled(list.scrollTop);
  }

  /** Follows the list. While it slides, it counts as being there: the next tap leads on from where the last one leads. */
  @action scrolled(scrollTop: number) {
    const layout = this.layout.value;
    if (!layout) return;
    this.#scrollTop = scrollTop;
    const slides = this.#slide?.signal.aborted === false;
    const isThere = slides || Math.abs(scrollTop - this.#aim.scrollTop) <= 1;
    this.index = isThere ? this.#aim.round : layout.roundAt(scrollTop);
  }
}
