import { action, observable, runInAction } from 'mobx';
import { log } from '../core/log';
import { onAbort } from '../core/onAbort';

type PlayStatus = 'idle' | 'initialized' | 'started' | 'paused' | 'completion' | 'error';

/** Plays one live stream with the browser's own player. It goes on while its element is out of sight. */
export class LivePlayer {
  /** The one that has sound. */
  static #current: LivePlayer | null = null;

  readonly element = document.createElement('video');
  @observable accessor status: PlayStatus = 'idle';

  constructor(private readonly signal: AbortSignal) {
    this.element.playsInline = true;
    this.#follow('playing', 'started');
    this.#follow('pause', 'paused');
    this.#follow('ended', 'completion');
    this.#follow('error', 'error');
    onAbort(signal, () => this.#clear());
  }

  get volume() {
    return this.element.volume;
  }

  set volume(volume: number) {
    this.element.volume = volume;
  }

  /** Starts a stream, in the place of any other. */
  open(address: string) {
    if (this.signal.aborted) return;
    this.#clear();
    this.element.src = address;
    this.#set('initialized');
    void this.play();
  }

  async play() {
    if (LivePlayer.#current !== this) LivePlayer.#current?.pause();
    LivePlayer.#current = this;
    try {
      await this.element.play();
    } catch (error) {
      log('play', error);
      // Browsers want a tap before anything with sound plays.
      if ((error as Error).name === 'NotAllowedError') this.#set('paused');
    }
  }

  pause() {
    this.element.pause();
  }

  #clear() {
    this.element.removeAttribute('src');
    this.element.load();
    runInAction(() => (this.status = 'idle'));
  }

  #follow(event: string, status: PlayStatus) {
    const { element, signal } = this;
    // A stream that ends or fails also pauses, and one without an address only makes room for the next.
    const counts = () => element.hasAttribute('src') && !(event === 'pause' && (element.ended || element.error));
    element.addEventListener(event, () => counts() && this.#set(status), { signal });
  }

  @action #set(status: PlayStatus) {
    this.status = status;
  }
}
