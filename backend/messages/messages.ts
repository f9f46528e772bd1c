import type { Account } from '../account/Accounts.ts';
import { jump } from '../resources/entries.ts';
import type { Answers, Params } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import { paged } from '../world/paging.ts';
import { interactionsWith } from './interactions.ts';
import { lettersTo } from './letters.ts';

/** The ids of the messages that a user has read. */
const readBy = kept((_: Account) => ({ letters: new Set<number>(), interactions: new Set<number>() }));

/** Stands for all messages of a kind. */
const all = -1;

function markRead(params: Params, messages: readonly { id: number }[], read: Set<number>) {
  const id = params.integer('id');
  for (const message of messages) if (id === all || id === message.id) read.add(message.id);
  return true;
}

const countUnread = (messages: readonly { id: number }[], read: ReadonlySet<number>) =>
  messages.filter(({ id }) => !read.has(id)).length;

const fullTime = (time: number) => writeTime(time).slice(0, -3).replace('T', ' ');

const flag = (value: boolean) => (value ? 1 : 0);

export const messages: Answers = {
  '/info/info-user-letter-do/list': (params, call) =>
    paged(params, lettersTo(call.me, call), ({ id, time, url = null, button = null, ...texts }) => ({
      ...texts,
      id,
      button,
      publishTime: fullTime(time),
      read: flag(readBy(call.me).letters.has(id)),
      url: url?.startsWith('/') ? `http://${call.headers.host}${url}` : url,
    })),

  '/info/info-user-letter-do/readCount': (_, call) => countUnread(lettersTo(call.me, call), readBy(call.me).letters),

  '/info/info-user-letter-do/add': (params, call) =>
    markRead(params, lettersTo(call.me, call), readBy(call.me).letters),

  '/info/info-user-interaction-do/list': (params, call) =>
    paged(params, interactionsWith(call.me, call), ({ id, time, who, deed, text, origin, newsId }) => ({
      id,
      eventContent: text,
      eventTime: fullTime(time),
      eventUserId: who.userId,
      // Some have never chosen a picture.
      eventUserLogo: Number(who.userId) % 7 ? who.logo : null,
      eventUserName: who.name,
      originContent: origin.text,
      originId: origin.id,
      read: flag(readBy(call.me).interactions.has(id)),
      typeContent: deed,
      href: jump('/home/news', newsId),
    })),

  '/info/info-user-interaction-do/readCount': (_, call) =>
    countUnread(interactionsWith(call.me, call), readBy(call.me).interactions),

  '/info/info-user-interaction-do/add': (params, call) =>
    markRead(params, interactionsWith(call.me, call), readBy(call.me).interactions),
};
