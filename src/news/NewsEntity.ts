import { integer, record, text } from '../core/record';

/** An article, a video or a user's post of a news channel. */
export class NewsEntity extends record({ id: integer, type: integer, title: text, content: text, imgStyle: integer }) {
  /** The news class through which the article was opened. The server doesn't tell it. */
  classId: number | null = null;
}
