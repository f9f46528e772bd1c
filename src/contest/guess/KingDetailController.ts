import { action, computed, observableRef } from 'mobx';
import { User } from '../../account/User';
import { whenWriterChanges } from '../../account/whenWriterChanges';
import { Controller } from '../../core/Container';
import { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { hasValue } from '../../core/text';
import { doOnce } from '../../server/doOnce';
import { ContestApi } from '../ContestApi';
import { type Guess, PlayTypeUtils } from '../PlayTypeUtils';

/** The plays that can be guessed. */
export type PlayName = 'results' | 'totals';

const nothing: Guess = { line: 0, results: [], totals: [] };

/** The most options of a play. */
const most = 2;

/** A match of the contest, and what the user guesses. */
export class KingDetailController extends Controller {
  readonly match;
  /** What the user has picked, but not sent. */
  @observableRef private accessor picked = nothing;

  constructor(
    private readonly id: number,
    private readonly page: Page,
  ) {
    super();
    this.match = new Loaded(how => ContestApi.getKingDetail(id, how), { personal: true });
  }

  override onInit() {
    whenWriterChanges(this.clear, this.signal);
  }

  override onReady() {
    void User.needLogin(async () => {}, { fail: async () => this.page.close() });
  }

  /** Whether the user has sent a guess. */
  get isGuessed() {
    return hasValue(this.match.value?.item);
  }

  get isOpen() {
    return this.match.value?.status === 1 && !this.isGuessed;
  }

  /** What is marked: the guess that has been sent, and before that what is picked. */
  @computed get guess(): Guess {
    if (this.isGuessed) return PlayTypeUtils.decodePlayType(this.match.value!.item!);
    return this.isOpen ? { ...this.picked, line: this.match.value?.spfLine ?? 0 } : nothing;
  }

  /** The options that have come true. */
  @computed get outcomes() {
    return this.match.value ? PlayTypeUtils.decodeScore(this.match.value) : [];
  }

  @action pick(play: PlayName, option: string) {
    const picked = this.picked[play];
    const others = picked.filter(known => known !== option);
    if (others.length === most) ToastUtils.showDismiss('每个玩法最多选择两项');
    else this.picked = { ...this.picked, [play]: others.length < picked.length ? others : [...picked, option] };
  }

  @action clear = () => {
    this.picked = nothing;
  };

  send = oneAtATime((guess: Guess) =>
    doOnce({
      verb: '提交',
      what: `guess ${this.id}`,
      state: [this.match],
      isOpen: () => this.isOpen,
      isDone: () => this.isGuessed,
      send: () => ContestApi.sendPrediction(PlayTypeUtils.encodePlayType(this.id, guess), this.id),
    }),
  );
}
