import { integer, object, record, text } from '../../core/record';

class CollectionHrefEntity extends record({
  /** A jump. */
  params: object,
  route: text,
}) {}

/** Something that the user has collected. */
export class CollectionEntity extends record({
  createTime: text,
  href: CollectionHrefEntity,
  id: integer,
  infoAuthor: text,
  infoImg: text,
  infoOther: text,
  infoTime: text,
  infoTitle: text,
  type: integer,
  status: integer,
}) {
  get isThere() {
    return this.status === 1;
  }
}
