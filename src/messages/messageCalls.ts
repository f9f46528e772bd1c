import type { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { pageOf, type RowPage } from '../core/readRows';
import { integer, optional, type Type } from '../core/record';
import { ask, done } from '../server/ask';
import { InteractMsgEntity, type Message, SystemMsgEntity } from './MessageEntity';

/** The calls about messages of one kind. */
export interface MessageCalls<T extends Message> {
  list: (page: number, how: How) => Promise<RowPage<T> | Failure>;
  countUnread: (how: How) => Promise<number | Failure>;
  /** Marks one as read; -1 stands for all. */
  read: (id: number) => Promise<true | Failure>;
}

const callsOf = <T extends Message>(path: string, type: Type<T>): MessageCalls<T> => ({
  list: (page, how) => ask(`${path}/list`, pageOf(type), { page, pageSize: 20 }, how),
  countUnread: async how => (await ask(`${path}/readCount`, optional(integer), undefined, how)) ?? 0,
  read: id => ask(`${path}/add`, done, { id }),
});

export const letterCalls = callsOf('/info/info-user-letter-do', SystemMsgEntity);
export const interactionCalls = callsOf('/info/info-user-interaction-do', InteractMsgEntity);
