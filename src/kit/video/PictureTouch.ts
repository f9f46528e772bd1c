import type { Gestures, Touch } from './Gestures';
import type { Playback } from './Playback';
import type { SwipeLevels } from './SwipeLevels';

const holdTime = 500;
/** So far a finger moves before it is known where it goes. */
const slop = 10;

/**
 * A finger on the picture of a video: up and down it changes light and volume, sideways it goes through the video, whose
 * whole length lies between both ends, and at rest it lets the video play fast.
 */
export class PictureTouch implements Gestures {
  #from: Touch | null = null;
  #does: 'nothing' | 'levels' | 'seek' | 'hurry' = 'nothing';
  #position = 0;
  #timer = 0;

  constructor(
    private readonly playback: Playback,
    private readonly levels: SwipeLevels,
  ) {}

  /** Whether the last touch was none of these, but a tap. */
  get isTap() {
    return this.#does === 'nothing';
  }

  start(touch: Touch) {
    this.end();
    this.#from = touch;
    this.#does = 'nothing';
    this.#timer = window.setTimeout(() => {
      this.#does = 'hurry';
      this.playback.hurry(true);
    }, holdTime);
  }

  move(touch: Touch) {
    const { player } = this.playback;
    // Before the video is there, nothing moves.
    if (!this.#from || player.length === null) return;
    const [right, down] = [touch.x - this.#from.x, touch.y - this.#from.y];
    if (this.#does === 'nothing') this.#begin(Math.abs(right * touch.width), Math.abs(down));
    if (this.#does === 'levels') this.levels.move(touch);
    if (this.#does === 'seek') player.seek(this.#position + right * player.length);
  }

  #begin(sideways: number, upright: number) {
    if (Math.max(sideways, upright) < slop) return;
    clearTimeout(this.#timer);
    if (upright > sideways) {
      this.#does = 'levels';
      this.levels.start(this.#from!);
    } else {
      this.#does = 'seek';
      this.#position = this.playback.player.position;
      this.playback.rest();
      this.playback.holdControls();
    }
  }

  end() {
    clearTimeout(this.#timer);
    if (!this.#from) return;
    this.#from = null;
    if (this.#does === 'levels') this.levels.end();
    if (this.#does === 'seek') this.playback.play();
    if (this.#does === 'hurry') this.playback.hurry(false);
  }
}
