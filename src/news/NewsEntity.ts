import { readTimeOrNull, timeAgo } from '../core/DateFormatUtils';
import { integer, listOf, object, type Reader, record, text } from '../core/record';
import { ZqListEntity } from '../matches/ZqListEntity';

/** A link under an article: to a match (1), a league (2) or a team (3). Of a match it names both teams. */
export class NewsHrefEntity extends record({ extId: integer, logo: text, name: text, type: integer }) {}

/** The comment that a post is shown with. */
export class NewsHotCommentEntity extends record({
  comment: text,
  commentNum: integer,
  id: integer,
  lastReplyTime: text,
  userId: text,
  userLogo: text,
  userName: text,
}) {}

const related: Reader<NewsEntity[]> = (value, key) => listOf(NewsEntity)(value, key);

/** An article (1), a user's post (2) or a video (3). */
export class NewsEntity extends record({
  content: text,
  hot: integer,
  id: integer,
  /** 1 for text alone, 2 for a small picture, 4 for a video, anything else for a large picture. */
  imgStyle: integer,
  /** How wide the pictures are for their height, separated by commas. */
  imgRatio: text,
  /** The address of a picture. A post has several, separated by commas. */
  imgs: text,
  publicTime: text,
  publicerName: text,
  publisherId: text,
  disclaimer: text,
  media: text,
  summary: text,
  title: text,
  pv: text,
  logo: text,
  hrefList: listOf(NewsHrefEntity),
  list: related,
  matchList: listOf(ZqListEntity),
  /** The match whose best plans are shown with it. */
  topMatchId: integer,
  top: integer,
  info: text,
  video: text,
  commentNum: integer,
  likeNum: integer,
  isLike: integer,
  isRead: integer,
  collectId: integer,
  h5url: text,
  type: integer,
  focus: integer,
  commentRecord: NewsHotCommentEntity,
}) {
  /** The news class through which the article was opened. The server doesn't tell it. */
  classId: number | null = null;

  /** Whether a user has posted it. Posts have cells of their own. */
  get isPost() {
    return this.type === 2;
  }

  /** Reads what a search has found, which comes under other names. */
  static fromJsonSearch(this: void, value: unknown) {
    const { id = null, title = null, img = null, pv = null, publisherName = null, publishTime } = object(value, 'news');
    const published = readTimeOrNull(publishTime == null ? null : text(publishTime, 'publishTime'));
    const publicTime = published && timeAgo(published.getTime());
    return new NewsEntity({ id, title, imgs: img, pv, publicerName: publisherName, publicTime });
  }
}
