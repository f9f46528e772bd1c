import { action, observable } from 'mobx';
import { log } from '../core/log';
import { AlipayView } from './AlipayView';
import { coverApp } from './coverApp';

/** The pay service of the phone that the browser plays. */
export class AlipayScreen {
  @observable accessor phase: 'open' | 'waiting' | 'leaving' = 'open';
  /** What is paid, and how much in yuan. */
  readonly subject: string;
  readonly amount: string;

  readonly #uncover: () => void;
  #answer!: (status: string) => void;
  /** The service's code for how it has ended. */
  readonly result = new Promise<string>(resolve => (this.#answer = resolve));

  constructor(private readonly certificate: string) {
    const order = new URLSearchParams(certificate);
    this.subject = order.get('subject') ?? '';
    this.amount = order.get('amount') ?? '';
    this.#uncover = coverApp(<AlipayView screen={this} />, () => this.cancel());
  }

  /** Too late once the money is on its way. */
  cancel() {
    if (this.phase === 'open') this.#close('6001');
  }

  @action async pay() {
    if (this.phase !== 'open') return;
    this.phase = 'waiting';
    this.#close(await this.#send());
  }

  async #send() {
    try {
      const signal = AbortSignal.timeout(15_000);
      const answer = await fetch('/alipay/pay', { method: 'POST', body: this.certificate, signal });
      return answer.ok ? await answer.text() : '6004';
    } catch (error) {
      log('alipay', error);
      return '6004';
    }
  }

  @action #close(status: string) {
    this.phase = 'leaving';
    this.#uncover();
    this.#answer(status);
  }
}
