/** Where a finger is on a picture, whichever way that lies. */
export interface Touch {
  /** From 0 at its left end to 1 at its right. */
  x: number;
  /** Pixels from its top. */
  y: number;
  /** How wide the picture is, in pixels. */
  width: number;
}

/** What a finger does on a picture. */
export interface Gestures {
  start(touch: Touch): void;
  move(touch: Touch): void;
  end(): void;
}
