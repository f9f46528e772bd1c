import { integer, record, text } from '../../core/record';
import { NewsEntity } from '../../news/NewsEntity';

/** An article that an expert has written for subscribers. */
export class SubsArticleItemEntity extends record({
  endTime: text,
  expertId: text,
  id: integer,
  img: text,
  imgType: integer,
  publishTime: text,
  summary: text,
  title: text,
  /** How many are interested. */
  uv: text,
}) {
  /** The same as the cells of the news feature show it. */
  toNews() {
    const { id, title, summary, publishTime, img, imgType, uv, expertId } = this;
    return new NewsEntity({
      id,
      title,
      summary,
      publicTime: publishTime,
      imgs: img,
      imgStyle: imgType,
      pv: uv,
      publisherId: expertId,
    });
  }
}
