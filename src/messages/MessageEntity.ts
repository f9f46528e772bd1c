import type { Marked } from '../core/markRows';
import { integer, named, record, text } from '../core/record';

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
    link: named('url', text),
  })
  implements Message {}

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
    link: named('href', text),
  })
  implements Message {}
