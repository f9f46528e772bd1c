import { action, observable } from 'mobx';
import { Failure } from '../core/Failure';
import type { Loaded } from '../core/Loaded';
import { oneAtATime } from '../core/oneAtATime';
import { PagedList } from '../core/PagedList';
import { ToastUtils } from '../core/ToastUtils';
import { doJump } from '../kit/jump';
import { userId } from '../server/LocalStore';
import { rememberUser } from '../server/rememberUser';
import type { Message } from './MessageEntity';
import type { MessageCalls } from './messageCalls';
import { unread } from './unread';

const all = -1;

/** The messages of one kind, and which of them the user has read since they came. */
export class Inbox<T extends Message> {
  readonly list: PagedList<T>;
  readonly #read = observable.set<unknown>([], { deep: false });
  @observable private accessor isClearing = false;

  constructor(
    private readonly calls: MessageCalls<T>,
    private readonly count: Loaded<number>,
  ) {
    this.list = new PagedList(calls.list, { personal: true });
  }

  get unreadCount() {
    return this.isClearing ? 0 : (this.count.value ?? 0);
  }

  isUnread = (message: T) => !this.isClearing && message.read !== 1 && !this.#read.has(keyOf(message));

  /** Follows a message, which thereby counts as read. */
  open(message: T) {
    if (message.link) doJump(message.link);
    if (message.id !== null && this.isUnread(message)) void this.#markRead(message, message.id);
  }

  /** Marks all as read at once, and takes that back if the server doesn't follow. */
  readonly clear = oneAtATime(async () => {
    const isSameUser = rememberUser();
    this.#showClearing(true);
    const answer = await ToastUtils.tellFailure('操作失败，请稍后再试', () => this.calls.read(all));
    if (!(answer instanceof Failure) && isSameUser()) {
      this.#mark(this.list.rows.map(keyOf));
      // The count that is held is wrong from now on, and so are messages that are still on their way.
      void this.count.restart();
      if (this.list.phase === 'loading') void this.list.reload({ quiet: true });
    }
    this.#showClearing(false);
  });

  async #markRead(message: T, id: number) {
    if ((await this.calls.read(id)) instanceof Failure) return;
    this.#mark([keyOf(message)]);
    for (const count of Object.values(unread)) void count.reload({ quiet: true });
  }

  @action #mark(keys: readonly unknown[]) {
    for (const key of keys) this.#read.add(key);
  }

  @action #showClearing(isClearing: boolean) {
    this.isClearing = isClearing;
  }
}

/** Letters to several users may bear the same number. */
const keyOf = (message: Message) => (message.id === null ? message : `${userId()} ${message.id}`);
