/** A browser in a window as large as a phone. The roads ask for no more than all of them can do. */
export interface Screen {
  open(address: string): Promise<void>;
  /** Runs a function in the page, or in the web page that shows inside it. */
  run<Wish, Answer>(look: (wish: Wish) => Answer, wish: Wish, isInside?: boolean): Promise<Answer>;
  tap(x: number, y: number): Promise<void>;
  /** Moves on what lies there: by so many pixels towards its end, or back. */
  scroll(x: number, y: number, distance: number): Promise<void>;
  /** What the screen shows, as a PNG. */
  picture(): Promise<Buffer>;
  close(): Promise<void>;
}

export const size = { width: 390, height: 844 };
