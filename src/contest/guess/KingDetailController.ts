import { action, computed, observableRef } from 'mobx';
import { User } from '../../account/User';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { invalidate } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { hasValue } from '../../core/text';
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

  /**
   * Sends a guess. Whatever comes back, only the match tells whether it counts: until that is known, no other is sent.
   */
  send = oneAtATime(async (guess: Guess) => {
    const closeLoading = ToastUtils.loading();
    const problem = await this.#send(guess);
    closeLoading();
    if (problem) ToastUtils.show(problem);
  });

  /** Gives what to tell the user, if anything: a refusal comes with the server's own text. */
  async #send(guess: Guess) {
    const { match, id } = this;
    if (!(await match.look())) return '网络异常，请稍后再试';
    if (!this.isOpen) return undefined;
    const sent = await ContestApi.sendPrediction(PlayTypeUtils.encodePlayType(id, guess), id);
    invalidate();
    const isKnown = await match.look();
    if (this.isGuessed || !(sent instanceof Failure) || sent.code !== null) return undefined;
    return isKnown ? '提交失败，请稍后再试' : '网络异常，暂时无法确认是否提交成功';
  }
}
