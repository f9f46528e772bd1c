import { action, observable, reaction, when } from 'mobx';
import { onAbort } from '../../core/onAbort';
import { VideoPlayer } from '../../platform/VideoPlayer';

/** So long the controls stay once they show. */
const controlsTime = 5000;

/** A video with a length, and what shows of its controls. */
export class Playback {
  @observable accessor hasControls = true;
  @observable accessor isFullScreen = false;
  /** As the user has chosen it. */
  @observable accessor speed = 1;
  /** Whether a finger holds the video and lets it play fast. */
  @observable accessor isFast = false;
  readonly player: VideoPlayer;
  /** Whether it rests by itself, and may go on by itself. */
  #isResting = true;
  #timer = 0;

  constructor(
    private readonly address: string,
    private readonly signal: AbortSignal,
  ) {
    this.player = new VideoPlayer(signal);
    this.player.load(address);
    // They are there from the beginning, and stay while it loads.
    when(
      () => this.isPlaying,
      () => this.showControls(),
      { signal },
    );
    reaction(
      () => this.player.status,
      status => {
        if (status === 'completion') this.showControls();
        if (status === 'error') this.holdControls();
      },
      { signal },
    );
    onAbort(signal, () => clearTimeout(this.#timer));
  }

  get isPlaying() {
    return this.player.status === 'started';
  }

  play() {
    this.#isResting = false;
    if (this.player.status === 'completion') this.player.seek(0);
    void this.player.play();
    this.showControls();
  }

  readonly togglePlay = () => {
    if (!this.isPlaying) return this.play();
    this.player.pause();
    this.holdControls();
  };

  /** Pauses for as long as something else needs it. What the user has paused stays as it is. */
  rest() {
    if (!this.isPlaying && this.player.status !== 'initialized') return;
    this.#isResting = true;
    this.player.pause();
  }

  /** Goes on after a rest. */
  wake() {
    if (!this.#isResting) return;
    this.#isResting = false;
    void this.player.play();
  }

  /** Asks for the video again, and goes on where it has failed. */
  readonly retry = () => {
    const { position } = this.player;
    this.player.open(this.address);
    when(
      () => this.player.length !== null,
      () => this.player.seek(position),
      { signal: this.signal },
    );
  };

  @action choose(speed: number) {
    this.speed = this.player.speed = speed;
  }

  /** Plays fast while a finger holds the video, and at the chosen speed afterwards. */
  @action hurry(isFast: boolean) {
    if (isFast && !this.isPlaying) return;
    this.isFast = isFast;
    this.player.speed = isFast ? 2 : this.speed;
  }

  @action turn(isFullScreen: boolean) {
    this.isFullScreen = isFullScreen;
    this.showControls();
  }

  /** Shows the controls for a while. */
  showControls() {
    this.holdControls();
    this.#timer = window.setTimeout(this.hideControls, controlsTime);
  }

  /** Shows the controls until something hides them. */
  @action holdControls() {
    clearTimeout(this.#timer);
    this.hasControls = true;
  }

  readonly hideControls = action(() => {
    clearTimeout(this.#timer);
    this.hasControls = false;
  });
}
