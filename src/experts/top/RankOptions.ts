import { Choice } from '../../core/Choice';
import type { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import type { RankOptionEntity } from '../RankOptionEntity';

/** Options of the server, of which one is chosen. */
export class RankOptions {
  readonly list: Loaded<readonly RankOptionEntity[]>;
  readonly #choice: Choice<number | null>;

  constructor(
    get: (how: How) => Promise<readonly RankOptionEntity[] | Failure>,
    reloadRows: () => Promise<boolean>,
    /** The name of the one that is chosen at first; else it is the first one. */
    private readonly start?: string,
  ) {
    this.list = new Loaded(get);
    this.#choice = new Choice<number | null>(null, reloadRows);
  }

  get all() {
    return this.list.value ?? [];
  }

  get index() {
    const wanted = this.#choice.value;
    const isChosen = ({ id, name }: RankOptionEntity) => (wanted === null ? name === this.start : id === wanted);
    return Math.max(0, this.all.findIndex(isChosen));
  }

  /** The number of the chosen one. */
  get id() {
    return this.all[this.index]?.id ?? null;
  }

  choose = (index: number) => void this.#choice.choose(this.all[index]!.id);
}
