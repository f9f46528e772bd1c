import { integer, record, text } from '../../core/record';

/** A source of live video: the room of an expert, a stream or a web page. */
export class MatchVideoEntity extends record({
  copyright: integer,
  expertId: text,
  matchId: integer,
  roomId: integer,
  name: text,
  sort: integer,
  url: text,
  vformat: text,
  vtype: integer,
}) {
  get isWebPage() {
    return this.vformat === 'URL';
  }

  get isPlayable() {
    return !this.isWebPage && this.copyright === 0;
  }
}
