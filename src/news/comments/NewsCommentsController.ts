import { action, computed, observableRef, reaction, runInAction } from 'mobx';
import { Choice } from '../../core/Choice';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { PagedList } from '../../core/PagedList';
import { userId } from '../../server/LocalStore';
import { takeBack } from '../takeBack';
import { CommentApi } from './CommentApi';
import type { CommentEntity } from './CommentEntity';

/** The orders that the user can choose, as the server numbers them. */
export const commentOrders = { byHeat: 1, byTime: 2 };

/** The comments on something published, or the replies to one of them. */
export class NewsCommentsController extends Controller {
  readonly list = new PagedList((page, how) => this.#getPage(page, this.sortType.value, how));
  readonly sortType: Choice<number> = new Choice(commentOrders.byHeat, () => this.list.reload());
  /** What the user has written here. It stands above the others until these come in another order. */
  @observableRef private accessor written: readonly CommentEntity[] = [];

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

  /** How many there are in all, as the server last said; null until then. */
  get total() {
    return this.list.total;
  }

  #getPage(page: number, order: number, how: How) {
    const thread = this.origin ? { originId: this.origin.id, type: null } : { originId: null, type: order };
    return CommentApi.commentList(this.newsId, page, thread, how);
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
    if (sent) this.#add(sent);
    else void this.hasSaid(text);
    return true;
  }

  /**
   * Whether the user has said the same here, as far as a page tells: of the newest comments, or of the replies. What has
   * arrived without its reply shows from then on.
   */
  async hasSaid(text: string) {
    const page = await this.#getPage(1, commentOrders.byTime, { quiet: true });
    const said = page instanceof Failure ? null : page.rows.find(row => (row.isUser ?? 0) > 0 && row.comment === text);
    if (said && !this.comments.some(({ id }) => id === said.id)) this.#add(said);
    return !!said;
  }

  /** Takes back what the user has said. It stays where it is, marked as deleted. */
  async delete(comment: CommentEntity) {
    if (!(await takeBack(this.signal, () => CommentApi.delete(comment.id!)))) return;
    if (this.#isListed(comment)) this.list.countOut();
    runInAction(() => (comment.deleted = true));
  }

  #isListed = ({ id }: CommentEntity) => this.list.rows.some(row => row.id === id);

  #add(comment: CommentEntity) {
    this.#hold([comment, ...this.written]);
    // The comment above tells how many replies it has.
    if (this.origin) void this.list.reload({ quiet: true });
  }

  @action #hold(written: readonly CommentEntity[]) {
    this.written = written;
  }
}
