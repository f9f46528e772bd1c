import { action, observable } from 'mobx';
import { onAbort } from '../../core/onAbort';

const length = 60;

/**
 * The seconds until another SMS code may be asked for. They follow the clock, for a sleeping phone runs no timers. Without
 * a signal they count as long as the app runs.
 */
export class CountDown {
  @observable accessor seconds = 0;
  #timer: ReturnType<typeof setInterval> | undefined;

  constructor(private readonly signal = new AbortController().signal) {
    onAbort(signal, () => clearInterval(this.#timer));
  }

  start() {
    clearInterval(this.#timer);
    if (this.signal.aborted) return;
    let end = Date.now() + length * 1000;
    this.#show(length);
    this.#timer = setInterval(() => {
      // A clock that was set back must not lock the user out until it has caught up.
      end = Math.min(end, Date.now() + length * 1000);
      const left = Math.max(0, Math.ceil((end - Date.now()) / 1000));
      this.#show(left);
      if (!left) clearInterval(this.#timer);
    }, 250);
  }

  @action #show(seconds: number) {
    this.seconds = seconds;
  }
}
