import { compareShallow, observableRef } from 'mobx';
import type { Failure } from './Failure';
import { type How, Load, type LoadOptions } from './Load';

/** One thing that the server tells: a record, or a list that comes whole. */
export class Loaded<T> extends Load {
  @observableRef private accessor held: T | null = null;

  constructor(
    private readonly fetch: (how: How) => Promise<T | Failure>,
    options?: LoadOptions,
  ) {
    super(options);
  }

  /** Null until it has been loaded. */
  get value() {
    return this.phase === 'ready' ? this.held : null;
  }

  protected load(how: How) {
    return this.ask(
      () => this.fetch(how),
      value => {
        // A list of the same rows stays the same list.
        if (!compareShallow(this.held, value)) this.held = value;
      },
    );
  }
}
