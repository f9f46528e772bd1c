import { action, computed, observableRef, reaction, runInAction } from 'mobx';
import { Choice } from '../../core/Choice';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { PagedList } from '../../core/PagedList';
import { doOnce } from '../../server/doOnce';
import { userId } from '../../server/LocalStore';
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
    this.#add(sent);
    return true;
  }

  /** What the user has said here: among the newest comments, or among all replies, for these may come with the oldest first. */
  findOwn = () => this.#findOwn(commentOrders.byTime, this.origin ? Infinity : 1);

  async #findOwn(order: number, pages: number) {
    const own: CommentEntity[] = [];
    for (let page = 1; page <= pages; page++) {
      const answer = await this.#getPage(page, order, { quiet: true });
      if (answer instanceof Failure) return answer;
      own.push(...answer.rows.filter(({ isUser }) => (isUser ?? 0) > 0));
      if (!answer.more) break;
    }
    return own;
  }

  /**
   * Whether the server has a text that was sent without a reply, among the comments that are new. It then stands where it
   * would have stood with a reply.
   */
  async hasArrived(text: string, isNew: (comment: CommentEntity) => boolean) {
    const own = await this.findOwn();
    if (own instanceof Failure) return own;
    const found = own.find(row => row.comment === text && isNew(row));
    if (found) this.#add(found);
    return !!found;
  }

  /** Takes back what the user has said. It stays where it is, marked as deleted. */
  async delete(comment: CommentEntity) {
    const isGone = await doOnce({
      verb: '删除',
      what: `comment ${comment.id}`,
      isDone: () => this.#isGone(comment),
      send: () => CommentApi.delete(comment.id!),
    });
    if (!isGone) return;
    if (this.#isListed(comment)) this.list.countOut();
    runInAction(() => (comment.deleted = true));
  }

  /** Whether a comment is no longer where it would be. */
  async #isGone(comment: CommentEntity) {
    // Others may have come above it meanwhile.
    const pages = this.list.pages.length + 1;
    const own = await (this.#isListed(comment) ? this.#findOwn(this.sortType.value, pages) : this.findOwn());
    return own instanceof Failure ? own : !own.some(({ id, isDeleted }) => id === comment.id && !isDeleted);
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
