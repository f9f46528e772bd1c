import { action, computed, observable, observableRef, reaction, runInAction } from 'mobx';
import { Choice } from '../../core/Choice';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import { type How, invalidate } from '../../core/Load';
import { PagedList } from '../../core/PagedList';
import { userId } from '../../server/LocalStore';
import { CommentApi } from './CommentApi';
import type { CommentEntity } from './CommentEntity';

/** The orders that the user can choose, as the server numbers them. */
export const commentOrders = { byHeat: 1, byTime: 2 };

/** The comments on something published, or the replies to one of them. */
export class NewsCommentsController extends Controller {
  readonly list = new PagedList((page, how) => this.#getPage(page, how), { size: 20 });
  readonly sortType = new Choice(commentOrders.byHeat, () => this.list.reload());
  /** What the user has written here. It stands above the others until these come in another order. */
  @observableRef private accessor written: readonly CommentEntity[] = [];
  /** By how many comments the user has changed their number. */
  @observable private accessor change = 0;

  constructor(
    readonly newsId: number,
    /** The comment that the replies belong to. */
    readonly origin: CommentEntity | null = null,
  ) {
    super();
  }

  override onInit() {
    const { signal, origin } = this;
    // For whoever comes next they are among the others.
    reaction(userId, () => this.#hold([]), { signal });
    if (origin) {
      reaction(
        () => this.total,
        total => total !== null && runInAction(() => (origin.replies = total)),
        { signal },
      );
    }
  }

  @computed get comments(): readonly CommentEntity[] {
    const ids = new Set(this.written.map(({ id }) => id));
    return [...this.written, ...this.list.rows.filter(({ id }) => !ids.has(id))];
  }

  /** How many there are in all; null until that is known. */
  get total() {
    return this.list.total === null ? null : this.list.total + this.change;
  }

  async sort(type: number) {
    const before = this.sortType.value;
    if (type === before) return;
    await this.sortType.choose(type);
    if (this.sortType.value !== before) this.#hold([]);
  }

  /** Publishes what the user has written: among the replies in answer to one of them, or to the comment itself. */
  async doSndComment(text: string, answered = this.origin) {
    const sent = await CommentApi.add(this.newsId, text, answered?.id ?? null, this.origin?.id ?? null);
    if (sent instanceof Failure) return sent;
    runInAction(() => this.change++);
    this.#hold([sent, ...this.written]);
    return true;
  }

  async delete(comment: CommentEntity) {
    const answer = await CommentApi.delete(comment.id!);
    if (answer instanceof Failure) return answer;
    runInAction(() => {
      comment.deleted = true;
      this.change--;
    });
    // Lists of news also tell how many comments there are.
    invalidate();
    return answer;
  }

  @action #hold(written: readonly CommentEntity[]) {
    this.written = written;
  }

  /** The total that comes counts the changes in. */
  async #getPage(page: number, how: How) {
    const { change, newsId, origin } = this;
    const thread = { originId: origin?.id ?? null, type: origin ? null : this.sortType.value };
    const answer = await CommentApi.commentList(newsId, page, thread, how);
    return answer instanceof Failure || answer.total === null ? answer : { ...answer, total: answer.total - change };
  }
}
