import { log } from '../core/log';
import { integer, real, record, text, truth } from '../core/record';
import { toInt } from '../core/text';

/** How and where a server popup shows; `duration` is the number of seconds before it may show again. */
export class DialogConfigEntity extends record({
  duration: text,
  route: text,
  content: text,
  btnTop: real,
  btnHeight: real,
}) {
  get seconds() {
    return toInt(this.duration);
  }
}

/** Where the settings of a popup want a real number, such as 120.0. JSON itself doesn't tell the two apart. */
const wholeNumber = /"btn(?:Top|Height)"\s*:\s*-?\d+\s*[,}]/;

/** What a news channel shows besides its articles. */
export class NewsChannelConfigEntity extends record({
  infoClassId: integer,
  hotMatch: truth,
  hotExpert: truth,
  sportsId: integer,
}) {}

/** A banner, ad, popup, link, icon or switch that the server configures. */
export class ResourceEntity extends record({
  id: integer,
  classId: text,
  title: text,
  /** A text, or settings as JSON. */
  content: text,
  /** The jump of a tap. */
  href: text,
  imgUrl: text,
  /** 1 or more: its jump asks for a login. */
  needLogin: integer,
  /** The kind of resource, by which pages pick theirs. */
  button: text,
  extInfo: text,
  sort: integer,
}) {
  #dialogConfig: DialogConfigEntity | null | undefined;
  #configFromContent: NewsChannelConfigEntity | null | undefined;

  /** Null when the content holds no such settings. */
  get dialogConfig() {
    if (this.#dialogConfig === undefined) {
      this.#dialogConfig = wholeNumber.test(this.content ?? '') ? null : this.#read(DialogConfigEntity);
    }
    return this.#dialogConfig;
  }

  get configFromContent() {
    if (this.#configFromContent === undefined) this.#configFromContent = this.#read(NewsChannelConfigEntity);
    return this.#configFromContent;
  }

  #read<T>(Type: new (json: unknown) => T) {
    try {
      return new Type(JSON.parse(this.content ?? ''));
    } catch (error) {
      log(`resource ${this.id}: no settings`, error);
      return null;
    }
  }
}
