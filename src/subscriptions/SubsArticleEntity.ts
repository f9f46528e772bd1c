import { integer, record, text, truth } from '../core/record';

/** An article that an expert has written for subscribers, as far as the user may read it. */
export class SubsArticleEntity extends record({
  /** HTML, for subscribers only. */
  content: text,
  endTime: text,
  expertId: text,
  id: integer,
  /** Whether the user follows the author. */
  isFouc: integer,
  logo: text,
  name: text,
  publishTime: text,
  /** Whether the user may read it all. */
  read: truth,
  firstTag: text,
  secondTag: text,
  subsDayTime: text,
  subsPrice: text,
  /** HTML, for everybody. */
  summary: text,
  /** Stands in the place of what can't be read. */
  tipContent: text,
  title: text,
  /** How many are interested. */
  uv: integer,
}) {
  get html() {
    return (this.summary ?? '') + (this.read ? (this.content ?? '') : '');
  }

  get infoLine() {
    return `${this.publishTime ? `${this.publishTime}发布` : ''}${this.uv ? ` · ${this.uv}人感兴趣` : ''}`;
  }

  /** What a subscription costs; nothing when that isn't known. */
  get priceLine() {
    const { subsPrice, subsDayTime } = this;
    if (subsPrice === '0球币') return '限时免费';
    return subsPrice && subsDayTime ? `${subsPrice.replaceAll('球币', '')}球币/${subsDayTime}` : '';
  }
}
