import { action, observable } from 'mobx';
import { log } from '../core/log';
import { coverApp } from './coverApp';
import { OneTapView } from './OneTapView';
import type { OneTapListener, OneTapPage } from './oneTapLogin';

/** The login page of the phone that the browser plays. */
export class OneTapScreen {
  @observable accessor phase: 'open' | 'waiting' | 'leaving' = 'open';
  @observable accessor agreed = false;
  /** Whether the user has tried without agreeing. */
  @observable accessor reminded = false;
  /** The address of the agreement that the user is reading. */
  @observable accessor reading: string | null = null;

  readonly #uncover: () => void;

  constructor(
    readonly page: OneTapPage,
    readonly number: string,
    private readonly listener: OneTapListener,
  ) {
    this.#uncover = coverApp(<OneTapView screen={this} />, () => this.back());
  }

  @action hideLoading() {
    if (this.phase === 'waiting') this.phase = 'open';
  }

  @action close() {
    if (this.phase === 'leaving') return;
    this.phase = 'leaving';
    this.#uncover();
  }

  @action back() {
    if (this.reading) this.reading = null;
    else {
      this.close();
      this.listener.onTokenResult({ code: '700000', msg: '用户取消登录' });
    }
  }

  @action toggleAgreed() {
    this.agreed = !this.agreed;
  }

  @action read(url: string) {
    this.reading = url;
  }

  /** Another way to log in. */
  switch() {
    this.listener.onTokenResult({ code: '700001', msg: '用户切换其他登录方式' });
  }

  @action async login() {
    this.reminded = !this.agreed;
    if (this.reminded || this.phase !== 'open') return;
    this.phase = 'waiting';
    const token = await this.#verify();
    if (this.phase === 'waiting') this.listener.onLoginToken({ resultCode: token ? '600000' : '600015', token });
  }

  async #verify() {
    try {
      const signal = AbortSignal.timeout(10_000);
      const answer = await fetch('/carrier/token', { method: 'POST', body: this.number, signal });
      return answer.ok ? await answer.text() : '';
    } catch (error) {
      log('carrier', error);
      return '';
    }
  }
}
