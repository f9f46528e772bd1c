import { rewriteTime } from '../../core/DateFormatUtils';
import { integer, record, text } from '../../core/record';

const write = (time: string | null) => rewriteTime(time, 'yyyy-MM-dd HH:mm');

/** What the user has told the service, and its answer. */
export class FeedbackEntity extends record({
  createTime: text,
  id: integer,
  /** The addresses of the screenshots, joined by commas. */
  images: text,
  reply: text,
  replyTime: text,
  /** 0 until it is answered. */
  status: integer,
  suggest: text,
  type: integer,
  typeName: text,
}) {
  get photos() {
    return this.images?.split(',').filter(Boolean) ?? [];
  }

  get state() {
    return this.status === 0 ? '未回复' : '已回复';
  }

  get sentAt() {
    return write(this.createTime);
  }

  get answeredAt() {
    return write(this.replyTime);
  }
}
