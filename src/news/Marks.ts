import { Toggles, tellChoice } from '../account/Toggles';
import type { Failure } from '../core/Failure';
import { ToastUtils } from '../core/ToastUtils';

interface Markable {
  id: number | null;
}

interface Traits<T> {
  /** What a record says itself. */
  isRecorded: (record: T) => boolean;
  tell: (record: T, marked: boolean) => Promise<true | Failure>;
  /** What the user is told, such as 点赞成功 and 点赞失败: after a mark, and after the end of one. */
  texts: readonly [marked: readonly [string, string], unmarked: readonly [string, string]];
}

/** What users mark, such as what they like. Records may be older than their last choice, and the server would count a second like. */
export class Marks<T extends Markable> {
  readonly #toggles = new Toggles<number | null>();

  constructor(private readonly traits: Traits<T>) {}

  has = (record: T) => this.#toggles.isOn(record.id, this.traits.isRecorded(record));

  /** How many have marked it, the user included, when the record says how many had. */
  count = (record: T, recorded: number | null) =>
    (recorded ?? 0) + Number(this.has(record)) - Number(this.traits.isRecorded(record));

  /** Marks a record, or no longer. Only what the server has taken counts. */
  toggle = async (record: T) => {
    if (record.id === null) return;
    const marked = !this.has(record);
    const [done, failed] = this.traits.texts[marked ? 0 : 1];
    const tell = () => this.#toggles.choose(record.id, marked, () => this.traits.tell(record, marked));
    if ((await tellChoice(failed, tell)) === true) ToastUtils.show(done);
  };
}
