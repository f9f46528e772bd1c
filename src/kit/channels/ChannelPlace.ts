import { action, observable, when } from 'mobx';
import { pages } from '../../core/pages';

/** Which of some tabs is on show, where channels come and go among them. */
export class ChannelPlace<Id> {
  /** The place that the user has chosen. Other channels don't change it. */
  @observable private accessor place: number | null = null;
  /** A channel to be shown instead, as soon as it has a tab. */
  @observable private accessor wanted: Id | null = null;

  constructor(
    /** The channels in the order of their tabs; null for a tab of another kind. */
    private readonly channels: () => readonly (Id | null)[],
    /** The place that shows at first, and when there are too few tabs for the chosen one. */
    private readonly fallback: () => number,
  ) {}

  get index() {
    const channels = this.channels();
    const wanted = this.wanted === null ? -1 : channels.indexOf(this.wanted);
    if (wanted >= 0) return wanted;
    return this.place !== null && this.place < channels.length ? this.place : this.fallback();
  }

  @action show(index: number) {
    this.place = index;
    this.wanted = null;
  }

  /** Stays at the place on show, however many tabs come. */
  @action settle() {
    this.place = this.index;
  }

  /** Shows a channel that the user has chosen: at once, and where it stands after a change, unless they have gone on by then. */
  async showChannel(id: Id | null, change: () => Promise<unknown>) {
    this.#want(id);
    const { topPage } = pages;
    // Whoever opens another page meanwhile is to find this one as it was.
    const stop = when(
      () => pages.topPage !== topPage,
      () => this.channels()[this.index] !== id && this.show(this.index),
    );
    await change();
    stop();
    // By then they may have chosen another, which is still to come.
    if (this.wanted === id) this.show(this.index);
  }

  @action #want(id: Id | null) {
    this.wanted = id;
  }
}
