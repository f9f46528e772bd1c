import { integer, real, record, text } from '../core/record';

/** The user's profile. */
export class UserInfoEntity extends record({
  avatar: text,
  id: text,
  name: text,
  payPwdLimit: integer,
  phone: text,
  type: integer,
  /** The balance in coins. */
  qiuGold: real,
  avatarUpdateDays: integer,
  cardId: text,
  realName: text,
  channelAddDays: integer,
  channelPromotion: text,
  isVip: integer,
  vipEndTime: text,
}) {
  /** An empty text counts as given. */
  get isVerified() {
    return this.realName !== null && this.cardId !== null;
  }

  override toJson() {
    return { ...super.toJson(), gold: this.qiuGold };
  }
}
