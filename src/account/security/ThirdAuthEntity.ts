import { integer, record, text } from '../../core/record';

/** A user of a social app who can log in to the account. */
export class ThirdAuthEntity extends record({
  createTime: text,
  id: integer,
  logo: text,
  name: text,
  /** The user's id in the social app. */
  openId: text,
  /** 1 is WeChat, 2 Weibo and 3 QQ. */
  type: integer,
  updateTime: text,
  userId: text,
}) {}
