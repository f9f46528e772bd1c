import { integer, record, text } from '../../core/record';

/** How far the review of an application is. Numbers beyond these stand for a refusal without a word. */
export const reviews = { pending: 0, approved: 1, refused: 2, late: 3 };

/** A user's application to become an expert. */
export class ExpertApplyEntity extends record({
  createTime: text,
  idCard: text,
  /** The addresses of the photos of the card's two sides: the portrait, and the emblem. */
  idCard1: text,
  idCard2: text,
  info: text,
  logo: text,
  name: text,
  /** The addresses of the screenshots that prove what the user can do, joined by commas. */
  otherPhoto: text,
  realName: text,
  /** The sports that the user writes about: 1 football, 2 basketball, 3 both. */
  type: integer,
  status: integer,
  userId: text,
  wechat: text,
}) {
  /** As long as it is under review, only screenshots can be added. */
  get isLocked() {
    return this.status === reviews.pending;
  }

  get proofs() {
    return this.otherPhoto?.split(',').filter(Boolean) ?? [];
  }
}
