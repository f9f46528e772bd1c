import { action, observable } from 'mobx';
import { whole } from '../../core/args';
import { Controller } from '../../core/Container';

/** The parts of a bottom tab, and which of them is on show. */
export abstract class PartsController<Part> extends Controller {
  @observable accessor tabIndex: number;

  constructor(
    readonly parts: readonly Part[],
    tabIndex = 0,
  ) {
    super();
    this.tabIndex = tabIndex;
  }

  get current() {
    return this.parts[this.tabIndex]!;
  }

  /** Opens a part by its number, which may come from the server: any other value opens none. */
  @action toIndex = (index: unknown) => {
    try {
      const wanted = whole(index, 'part');
      if (this.parts[wanted]) this.tabIndex = wanted;
    } catch {
      // The tab stays where it is.
    }
  };
}
