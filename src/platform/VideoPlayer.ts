import { action, observable, observableRef } from 'mobx';
import { log } from '../core/log';
import { onAbort } from '../core/onAbort';
import { levels } from './levels';

type PlayStatus = 'idle' | 'initialized' | 'started' | 'paused' | 'completion' | 'error';

/** Whatever may have changed what the element tells of itself. */
const changes = [
  'emptied',
  'loadedmetadata',
  'durationchange',
  'progress',
  'timeupdate',
  'seeking',
  'waiting',
  'canplay',
  'playing',
] as const;

/** Plays one video or live stream with the browser's own player. It goes on while its element is out of sight. */
export class VideoPlayer {
  /** The one that has sound. */
  static #current: VideoPlayer | null = null;

  readonly element = document.createElement('video');
  @observable accessor status: PlayStatus = 'idle';
  /** In seconds, like all its times. */
  @observable accessor position = 0;
  /** Null until it is known, and for a stream that goes on. */
  @observable accessor length: number | null = null;
  /** Its width by its height; null until that is known. */
  @observable accessor shape: number | null = null;
  /** The parts that have come. */
  @observableRef accessor loaded: readonly (readonly [from: number, to: number])[] = [];
  /** Whether it has nothing to play on with. */
  @observable accessor isWaiting = false;

  constructor(private readonly signal: AbortSignal) {
    const { element } = this;
    element.playsInline = true;
    this.#follow('playing', 'started');
    this.#follow('pause', 'paused');
    this.#follow('ended', 'completion');
    this.#follow('error', 'error');
    for (const change of changes) element.addEventListener(change, this.#read, { signal });
    onAbort(signal, () => this.#clear());
  }

  /** That of the phone, where it lets us. */
  get volume() {
    return levels.volume ?? this.element.volume;
  }

  set volume(volume: number) {
    if (levels.volume === null) this.element.volume = volume;
    else levels.volume = volume;
  }

  set speed(speed: number) {
    // The next video would begin at the default.
    this.element.defaultPlaybackRate = this.element.playbackRate = speed;
  }

  /** Gets a video ready, in the place of any other. */
  load(address: string) {
    if (this.signal.aborted) return;
    this.#clear();
    this.element.src = address;
    this.#set('initialized');
  }

  /** Starts a video, in the place of any other. */
  open(address: string) {
    if (this.signal.aborted) return;
    this.load(address);
    void this.play();
  }

  async play() {
    if (VideoPlayer.#current !== this) VideoPlayer.#current?.pause();
    VideoPlayer.#current = this;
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

  /** Goes to a time within the video, once its length is known. */
  seek(time: number) {
    if (this.length === null) return;
    this.element.currentTime = Math.min(Math.max(time, 0), this.length);
    this.#read();
  }

  #clear() {
    this.element.removeAttribute('src');
    this.element.load();
    this.#read();
    this.#set('idle');
  }

  #follow(event: string, status: PlayStatus) {
    const { element, signal } = this;
    // A video that ends or fails also pauses, and one without an address only makes room for the next.
    const counts = () => element.hasAttribute('src') && !(event === 'pause' && (element.ended || element.error));
    element.addEventListener(event, () => counts() && this.#set(status), { signal });
  }

  @action #set(status: PlayStatus) {
    this.status = status;
  }

  readonly #read = action(() => {
    const { currentTime, duration, videoWidth, videoHeight, buffered, readyState, ended } = this.element;
    this.position = currentTime;
    this.length = Number.isFinite(duration) ? duration : null;
    this.shape = videoHeight ? videoWidth / videoHeight : null;
    this.loaded = Array.from({ length: buffered.length }, (_, i) => [buffered.start(i), buffered.end(i)]);
    this.isWaiting = readyState < HTMLMediaElement.HAVE_FUTURE_DATA && !ended;
    // It has been taken back from its end.
    if (this.status === 'completion' && !ended) this.status = 'paused';
  });
}
