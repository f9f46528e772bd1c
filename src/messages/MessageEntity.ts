import type { Marked } from '../core/markRows';
import { integer, record, text } from '../core/record';

/** What the app does with messages of either kind. */
export interface Message extends Marked {
  readonly id: number | null;
  /** 1 when the user has read it. */
  readonly read: number | null;
  /** Where it leads. */
  readonly link: string | null;
}

/** A letter of the service. */
export class SystemMsgEntity
  extends record({
    button: text,
    content: text,
    id: integer,
    publishTime: text,
    read: integer,
    title: text,
    url: text,
  })
  implements Message
{
  get link() {
    return this.url;
  }
}

/** What somebody has said or done about something that the user has written. */
export class InteractMsgEntity
  extends record({
    eventContent: text,
    eventTime: text,
    eventUserId: text,
    eventUserLogo: text,
    eventUserName: text,
    id: integer,
    /** What the user had written. */
    originContent: text,
    originId: integer,
    read: integer,
    /** What was done, such as "回复了你的评论". */
    typeContent: text,
    href: text,
  })
  implements Message
{
  get link() {
    return this.href;
  }
}
