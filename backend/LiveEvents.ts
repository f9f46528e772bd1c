import { minute } from './world/calendar.ts';
import type { World } from './world/World.ts';

/** A message as the socket sends it. */
export type Message = Readonly<Record<string, unknown>>;
type Listener = (message: Message) => void;

/** Tells its listeners of goals, red cards and results as they happen. */
export class LiveEvents {
  readonly #world: World;
  readonly #listeners = new Set<Listener>();
  #timer: NodeJS.Timeout | undefined;
  #toldUntil = 0;

  constructor(world: World) {
    this.#world = world;
  }

  /** Returns what ends the subscription. */
  subscribe(listener: Listener) {
    if (!this.#listeners.size) {
      this.#toldUntil = this.#world.now();
      this.#timer = setInterval(() => this.catchUp(), 500).unref();
    }
    this.#listeners.add(listener);
    return () => {
      this.#listeners.delete(listener);
      if (!this.#listeners.size) clearInterval(this.#timer);
    };
  }

  /** Tells what has happened since the last time, so that nobody sees a goal in a list first. */
  catchUp() {
    const now = this.#world.now();
    // After a jump of the clock, what lies further back is no news.
    const from = Math.max(this.#toldUntil, now - minute);
    this.#toldUntil = now;
    if (!this.#listeners.size || from >= now) return;
    for (const { eventType, time, data } of this.#world.liveEvents(from, now)) {
      this.send({ eventType, scope: [], status: 1, timestamp: Math.floor(time / 1000), holdTime: 5, data });
    }
  }

  send(message: Message) {
    for (const listener of this.#listeners) listener(message);
  }
}
