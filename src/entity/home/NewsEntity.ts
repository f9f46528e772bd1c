import { integer, record, text } from '../../core/record';

/** An article, a video or a user's post of a news channel. */
export class NewsEntity extends record({ id: integer, type: integer, title: text }) {}
