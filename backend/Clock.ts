/** The world's clock, which tests set, move and stop. */
export class Clock {
  #ahead = 0;
  #stoppedAt: number | undefined;

  readonly now = () => this.#stoppedAt ?? Date.now() + this.#ahead;

  /** `time` is a local time such as "2026-03-05T20:00:00", `advance` counts milliseconds. */
  set({ time, advance = 0, stopped }: { time?: string; advance?: number; stopped?: boolean }) {
    const target = (time === undefined ? this.now() : new Date(time).getTime()) + advance;
    if (!Number.isFinite(target)) throw new Error(`the clock cannot be set to ${time} and ${advance}`);
    this.#ahead = target - Date.now();
    this.#stoppedAt = (stopped ?? this.#stoppedAt !== undefined) ? target : undefined;
  }
}
