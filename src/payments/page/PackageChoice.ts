import { action, observable, when } from 'mobx';
import { ToastUtils } from '../../core/ToastUtils';

/** For who has chosen none. */
export const choosePackage = '请选择套餐';

/**
 * Which of some packages the user is about to buy. They come anew all the time: it stays the same one wherever it stands, and
 * there is none once it has gone off sale.
 */
export class PackageChoice<T extends { readonly id: number | null }> {
  /** Undefined until the first packages have come. */
  @observable private accessor id: number | null | undefined;

  constructor(
    readonly packages: () => readonly T[],
    /** The place of the one that is chosen at first. */
    first = 0,
  ) {
    when(
      () => packages().length > 0,
      () => this.choose(packages()[first] ? first : 0),
    );
  }

  /** Its place; -1 for none. */
  get index() {
    return this.packages().findIndex(({ id }) => id === this.id);
  }

  get chosen() {
    return this.packages()[this.index];
  }

  @action choose(index: number) {
    this.id = this.packages()[index]!.id;
  }

  /** The same for a tap that buys it: who has chosen none is asked to. */
  take() {
    if (!this.chosen && this.packages().length) ToastUtils.show(choosePackage);
    return this.chosen;
  }
}
