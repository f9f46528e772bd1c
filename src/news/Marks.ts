import { observable, runInAction } from 'mobx';
import { Failure } from '../core/Failure';
import { ToastUtils } from '../core/ToastUtils';
import { userId } from '../server/LocalStore';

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

/**
 * What users mark, such as what they like. Their last choice counts on every page: records may be older, and the server
 * would count a second like.
 */
export class Marks<T extends Markable> {
  /** What has been chosen since the app started. */
  readonly #choices = observable.map<string, boolean>();
  /** What the server is being told, so that a double tap counts once. */
  readonly #changing = new Set<string>();

  constructor(private readonly traits: Traits<T>) {}

  has = (record: T) => this.#choices.get(keyOf(record)) ?? this.traits.isRecorded(record);

  /** How many have marked it, the user included, when the record says how many had. */
  count = (record: T, recorded: number | null) =>
    (recorded ?? 0) + Number(this.has(record)) - Number(this.traits.isRecorded(record));

  /** Marks a record, or no longer. Only what the server has taken counts. */
  toggle = async (record: T) => {
    const key = keyOf(record);
    if (record.id === null || this.#changing.has(key)) return;
    this.#changing.add(key);
    const marked = !this.has(record);
    const [done, failed] = this.traits.texts[marked ? 0 : 1];
    const answer = await ToastUtils.tellFailure(failed, () => this.traits.tell(record, marked));
    this.#changing.delete(key);
    if (answer instanceof Failure) return;
    runInAction(() => this.#choices.set(key, marked));
    ToastUtils.show(done);
  };
}

const keyOf = ({ id }: Markable) => `${userId()} ${id}`;
