import { record, text } from '../../core/record';

/** A web page to pass on. */
export class ShareEntity extends record({
  title: text,
  content: text,
  /** An address, or a path on our web site. */
  url: text,
  /** The address of a picture. */
  logo: text,
}) {
  get shownTitle() {
    return this.title ?? '分享给你一个看比赛和数据的APP';
  }

  get shownContent() {
    return this.content ?? 'Morvane，专业体育比分预测平台';
  }
}
