import { observable } from 'mobx';
import { integer, record, text } from '../../core/record';

/** The decisions of a review after which a comment no longer shows. */
const removed = [2, 3];

/** A comment on something published, or a reply to one. */
export class CommentEntity extends record({
  /** Where the writer is. */
  addr: text,
  comment: text,
  /** How many replies it has. */
  commentNum: integer,
  createTime: text,
  /** The text that it replies to, and who wrote that. */
  fromComment: text,
  id: integer,
  userId: text,
  isLike: integer,
  /** 1 or more for the user's own. */
  isUser: integer,
  likeNum: integer,
  originId: integer,
  special: text,
  userLogo: text,
  userName: text,
  fromName: text,
  verifyStatus: integer,
}) {
  /** What it stands under. The server doesn't tell it. */
  newsId = 0;
  /** Whether the user has deleted it since it came. */
  @observable accessor deleted = false;
  /** How many replies it has by now, once they have been looked at. */
  @observable accessor replies: number | null = null;

  get isDeleted() {
    return this.deleted || removed.includes(this.verifyStatus ?? 0);
  }

  get replyCount() {
    return this.replies ?? this.commentNum ?? 0;
  }
}
