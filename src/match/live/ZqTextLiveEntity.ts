import { integer, named, record, text } from '../../core/record';

/** A line of a match's text live. */
export class ZqTextLiveEntity extends record({
  content: text,
  guestScore: integer,
  homeScore: integer,
  kind: integer,
  kindName: text,
  id: named('liveId', integer),
  matchId: integer,
  processTime: text,
  source: integer,
}) {
  /** Whether it has faded in. */
  isShown = false;

  /** Its scores stay whole: browsers break lines between two numbers and their hyphen. */
  get text() {
    return this.content?.replace(/(\d-)(?=\d)/g, '$1\u2060');
  }

  /** The minute with its mark. */
  get time() {
    return minuteOf(this.processTime);
  }
}

const minuteOf = (time: string | null) => (time && !time.endsWith("'") ? `${time}'` : (time ?? ''));
